import { AccessibilityInfo } from 'react-native'

let reduced = false
AccessibilityInfo.isReduceMotionEnabled().then((value) => (reduced = value))
AccessibilityInfo.addEventListener('reduceMotionChanged', (value) => (reduced = value))

/** Whether reduced motion is set on the phone. */
export const prefersReducedMotion = () => reduced
