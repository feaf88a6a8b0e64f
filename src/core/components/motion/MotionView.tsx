import Animated from 'react-native-reanimated'

/** A view whose style can contain CSS animations and transitions. */
export const MotionView = Animated.View
