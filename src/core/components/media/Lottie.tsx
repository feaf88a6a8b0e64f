/** Plays an animation. The player is large, so load this module on demand. */
export { default } from 'lottie-react-native'
