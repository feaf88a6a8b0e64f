import type { ReactNode } from 'react'
import { MotionView } from '@/core/components/motion/MotionView'
import { motion } from '@/core/components/scales'
import { prefersReducedMotion } from './reducedMotion'

const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } }

/** Fills the page, and fades its content in when it is mounted. */
export function FadeInView({ children }: { children?: ReactNode }) {
  const fade = prefersReducedMotion() ? undefined : { animationName: fadeIn, animationDuration: motion.normal }
  return <MotionView style={[{ flex: 1 }, fade]}>{children}</MotionView>
}

/** For loaders: delays the content until the wait is noticeable, so that it doesn't flash before a quick response. */
export const appearLate = {
  animationName: fadeIn,
  animationDuration: motion.normal,
  animationDelay: motion.patience,
  animationFillMode: 'backwards',
} as const
