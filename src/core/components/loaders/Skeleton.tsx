import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { MotionView } from '@/core/components/motion/MotionView'
import { appearLate } from '@/core/components/motion/FadeInView'
import { prefersReducedMotion } from '@/core/components/motion/reducedMotion'
import { radius } from '@/core/components/scales'
import { Awaited } from './InTurn'

const BONE = 'rgba(231, 231, 231, 0.18)'
const HIGHLIGHT = 'rgba(190, 190, 190, 0.18)'

const glow = {
  animationName: { from: { opacity: 0.25 }, to: { opacity: 1 } },
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const

/** A grey block where something will stand. */
export const Bone = ({ style }: { style: ViewStyle }) => (
  <View style={[styles.bone, style]}>
    <MotionView style={[styles.glow, !prefersReducedMotion() && glow]} />
  </View>
)

type Props = {
  /** The blocks, from the top down. */
  layout?: ViewStyle[]
  isLoading?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** What is shown once nothing is loading, or blocks arranged by the caller. */
  children?: ReactNode
}

/** Holds the place of what is loading, so that nothing jumps when it arrives. */
export function Skeleton({ layout, isLoading = true, containerStyle, children }: Props) {
  if (!isLoading) return children
  return (
    <MotionView style={[containerStyle, appearLate]} aria-hidden>
      <Awaited />
      {layout ? layout.map((bone, at) => <Bone key={at} style={bone} />) : children}
    </MotionView>
  )
}

const styles = StyleSheet.create({
  bone: { backgroundColor: BONE, borderRadius: radius.xs, overflow: 'hidden' },
  glow: { flex: 1, backgroundColor: HIGHLIGHT },
})
