/** Plays an animation. Its player is large: load this file only when there is one to play. */
export { default } from 'lottie-react-native'
