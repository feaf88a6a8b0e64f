import { AccessibilityInfo } from 'react-native'

let reduced = false
AccessibilityInfo.isReduceMotionEnabled().then((value) => (reduced = value))
AccessibilityInfo.addEventListener('reduceMotionChanged', (value) => (reduced = value))

/** Whether the customer asked the phone for less motion. */
export const prefersReducedMotion = () => reduced
