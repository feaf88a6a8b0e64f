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

/** A grey block in place of loading content. */
export const Bone = ({ style }: { style: ViewStyle }) => (
  <View style={[styles.bone, style]}>
    <MotionView style={[styles.glow, !prefersReducedMotion() && glow]} />
  </View>
)

type Props = {
  /** The blocks from top to bottom. */
  layout?: ViewStyle[]
  isLoading?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** The content once it has loaded, or the caller's own arrangement of blocks. */
  children?: ReactNode
}

/** Reserves the space of loading content, so that nothing moves when it arrives. */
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
