import type { ReactNode } from 'react'
import { MotionView } from '@/core/components/motion/MotionView'
import { motion } from '@/core/components/scales'
import { prefersReducedMotion } from './reducedMotion'

const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } }

/** Fills the page and fades its content in when it first shows. */
export function FadeInView({ children }: { children?: ReactNode }) {
  const fade = prefersReducedMotion() ? undefined : { animationName: fadeIn, animationDuration: motion.normal }
  return <MotionView style={[{ flex: 1 }, fade]}>{children}</MotionView>
}

/**
 * For loaders: shows its content only when the wait has become noticeable, so that a quick answer does not flash.
 */
export const appearLate = {
  animationName: fadeIn,
  animationDuration: motion.normal,
  animationDelay: motion.patience,
  animationFillMode: 'backwards',
} as const
