/** Only phones need a root view for gestures. */
export { View as GestureRoot } from 'react-native'
