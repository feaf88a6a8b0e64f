import { LayoutAnimation } from 'react-native'
import { prefersReducedMotion } from './reducedMotion'

/** Animates the layout changes of the next render. */
export function animateNextLayout() {
  if (!prefersReducedMotion()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
}
