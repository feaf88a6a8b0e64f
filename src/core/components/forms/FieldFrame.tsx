import { type ReactNode, useState } from 'react'
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { MotionView } from '@/core/components/motion/MotionView'
import { prefersReducedMotion } from '@/core/components/motion/reducedMotion'
import { motion, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { makeStyles, useTheme } from '@/core/theme/theme'

const FRAME_HEIGHT = 60
const LABEL_HEIGHT = 20
export const FIELD_OUTLINE = '#aaa'

type Props = {
  label?: string
  /** From `useLabelRoom`, which reserves the space above the value. */
  onLabelHeight?: (height: number) => void
  /** Shows the label small above the value instead of in its place. */
  raised: boolean
  /** Sets the outline. If several apply, pass `error`. */
  state?: 'error' | 'focused' | 'entered'
  outlineColor?: string
  disabled?: boolean
  left?: ReactNode
  right?: ReactNode
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The box of every field: an outline, and a label that moves above the value. */
export function FieldFrame({
  label,
  onLabelHeight,
  raised,
  state,
  outlineColor,
  disabled,
  left,
  right,
  children,
  style,
}: Props) {
  const theme = useTheme()
  const styles = useStyles()
  const strong = state && { borderWidth: 2, borderColor: theme.get(state === 'error' ? 'error' : 'text') }
  return (
    <View style={[styles.frame, disabled && styles.disabled, style]}>
      <View style={[styles.outline, strong, outlineColor ? { borderColor: outlineColor } : undefined]} />
      {left && <View style={styles.left}>{left}</View>}
      <View style={styles.middle}>
        {!!label && <FieldLabel label={label} raised={raised} error={state === 'error'} onHeight={onLabelHeight} />}
        {children}
      </View>
      {right && <View style={styles.right}>{right}</View>}
    </View>
  )
}

type LabelProps = { label: string; raised: boolean; error: boolean; onHeight?: (height: number) => void }

/**
 * Hidden from screen readers, which read the label from the field itself. Large text wraps, so the label is always
 * above the value then.
 */
function FieldLabel({ label, error, onHeight, ...props }: LabelProps) {
  const styles = useStyles()
  const { fontScale } = useWindowDimensions()
  const isLarge = useLargeText()
  const raised = props.raised || isLarge
  const rest = (FRAME_HEIGHT - LABEL_HEIGHT) / 2 - spacing.sm
  const move = { transform: [{ translateY: raised ? 0 : rest }] }
  return (
    <MotionView
      aria-hidden
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[
        styles.label,
        move,
        prefersReducedMotion() ? undefined : styles.moving,
        { minHeight: LABEL_HEIGHT * fontScale },
      ]}
    >
      <Text
        numberOfLines={isLarge ? undefined : 1}
        color={error ? undefined : styles.labelColor.color}
        type={error ? 'error' : undefined}
        style={{ fontSize: raised ? 12 : 16, lineHeight: LABEL_HEIGHT }}
      >
        {label}
      </Text>
    </MotionView>
  )
}

/** The padding of a value that leaves enough space for the label above it, at any text size. */
export function useLabelRoom(hasLabel: boolean) {
  const { fontScale } = useWindowDimensions()
  const [height, onLabelHeight] = useState(0)
  const room = Math.max(LABEL_HEIGHT * fontScale, height)
  const inset = hasLabel
    ? { paddingTop: spacing.sm + room, paddingBottom: spacing.sm, minHeight: FRAME_HEIGHT }
    : { paddingVertical: spacing.md, minHeight: FRAME_HEIGHT }
  return { inset, onLabelHeight }
}

/** The frame shows the focus, so the browser's own outline is removed. */
export const withoutBrowserOutline = Platform.select<TextStyle>({
  web: { outlineStyle: 'none' } as object,
  default: {},
})

const useStyles = makeStyles((theme) => ({
  labelColor: { color: theme.get('category.gray.700') },
  ...StyleSheet.create({
    frame: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: FRAME_HEIGHT,
      paddingHorizontal: spacing.md,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.Field'),
    },
    disabled: { backgroundColor: theme.get('neutral.200') },
    outline: {
      ...StyleSheet.absoluteFill,
      pointerEvents: 'none',
      borderRadius: radius.md,
      borderWidth: 1,
      borderColor: FIELD_OUTLINE,
    },
    left: { marginEnd: 12 },
    right: { marginStart: 12 },
    middle: { flex: 1 },
    label: { position: 'absolute', top: spacing.sm, start: 0, end: 0, pointerEvents: 'none' },
    moving: { transitionProperty: 'transform', transitionDuration: motion.quick } as ViewStyle,
  }),
}))
