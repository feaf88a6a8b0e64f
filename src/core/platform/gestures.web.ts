/** Browsers tell every element of its gestures; phones need one view around all. */
export { View as GestureRoot } from 'react-native'
