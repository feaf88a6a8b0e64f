import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

type Props = Omit<TouchableProps, 'children' | 'style'> & {
  chosen: boolean
  /** The colour of the outline while not chosen. */
  outline?: string
  /** Whether the outline of a chosen option is thicker. */
  thickens?: boolean
  borderRadius?: number
  left?: ReactNode
  right?: ReactNode
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** One option among others: a framed row whose outline thickens when it is chosen. */
export function OptionRow({
  chosen,
  outline,
  thickens = true,
  borderRadius = radius.md,
  left,
  right,
  children,
  style,
  ...rest
}: Props) {
  const theme = useTheme()
  const frame =
    chosen && thickens
      ? { borderWidth: 2, borderColor: theme.get('neutral.900') }
      : { borderWidth: 1, borderColor: outline ?? theme.get('neutral.GrayishGray') }
  return (
    <Touchable role="radio" aria-checked={chosen} {...rest} style={[styles.row, { borderRadius }, style]}>
      {/* Separate from the row, so that a thicker outline doesn't shift the content. */}
      <View style={[styles.frame, { borderRadius }, frame]} />
      {left}
      <View style={styles.middle}>{children}</View>
      {right}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: spacing.md,
    backgroundColor: '#fff',
  },
  middle: { flex: 1 },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
