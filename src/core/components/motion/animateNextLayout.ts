import { LayoutAnimation } from 'react-native'
import { prefersReducedMotion } from './reducedMotion'

/** Lets what moves with the next drawing glide to its place. */
export function animateNextLayout() {
  if (!prefersReducedMotion()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
}
