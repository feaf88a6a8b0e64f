import Animated from 'react-native-reanimated'

/** A view whose style may hold the animations and transitions of CSS. */
export const MotionView = Animated.View
