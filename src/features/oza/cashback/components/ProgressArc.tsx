import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { spacing } from '@/core/components/spacing/Spacer'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'

const SIZE = 170
const STROKE = 20
const SWEEP = 220
/** The start of the arc in degrees, clockwise from the top. */
const START = -110
const RADIUS = (SIZE - STROKE) / 2
const ROUND = 2 * Math.PI * RADIUS
const ARC = (ROUND * SWEEP) / 360

type Props = { /** in per cent */ progress: number; children?: ReactNode }

/** An arc like a speedometer, with the children in its middle. */
export function ProgressArc({ progress, children }: Props) {
  const theme = useTheme()
  const filled = (ARC * Math.min(100, Math.max(0, progress || 0))) / 100
  const arc = (length: number, color: string) => (
    <Circle
      cx={SIZE / 2}
      cy={SIZE / 2}
      r={RADIUS}
      fill="none"
      stroke={color}
      strokeWidth={STROKE}
      strokeLinecap="round"
      strokeDasharray={`${length} ${ROUND}`}
      // A circle's stroke starts at its right side.
      transform={`rotate(${START - 90} ${SIZE / 2} ${SIZE / 2})`}
    />
  )
  return (
    <View style={styles.box}>
      <View style={[StyleSheet.absoluteFill, isRightToLeft() && styles.mirrored]} aria-hidden>
        <Svg width={SIZE} height={SIZE}>
          {arc(ARC, theme.get('neutral.200'))}
          {filled > 0 && arc(filled, theme.get('primary'))}
        </Svg>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // The arc is open at the bottom, where the page continues.
  box: {
    width: SIZE,
    height: SIZE * 0.76,
    paddingTop: STROKE,
    paddingHorizontal: STROKE + spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
})
