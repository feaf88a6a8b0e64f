import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'

export type CardBaseProps = ViewProps & {
  children?: ReactNode
  onPress?: () => void
  /** shows the card in grey, but it can still be pressed */
  disabled?: boolean
  border?: boolean
  /** without a shadow */
  flat?: boolean
  /** the chosen one of several */
  highlighted?: boolean
  bgColor?: string
  hidePadding?: boolean
  hideBottomPadding?: boolean
  borderTopLeftRadius?: number
  borderTopRightRadius?: number
}

/** The base of the cards for products, options and summaries. */
export function Base({
  onPress,
  disabled = false,
  border = false,
  flat = false,
  highlighted = false,
  bgColor,
  hidePadding,
  hideBottomPadding,
  borderTopLeftRadius = 0,
  borderTopRightRadius = 0,
  style,
  ...rest
}: CardBaseProps) {
  const box = [
    styles.card,
    border && !disabled && styles.border,
    disabled && !bgColor && styles.disabled,
    bgColor && { backgroundColor: bgColor },
    hideBottomPadding && { paddingBottom: 0 },
    flat && [styles.flat, border ? styles.flatBorder : styles.noBorder],
    highlighted && styles.highlighted,
    hidePadding && { padding: 0, paddingBottom: 0 },
    borderTopLeftRadius > 0 && { borderTopStartRadius: borderTopLeftRadius },
    borderTopRightRadius > 0 && { borderTopEndRadius: borderTopRightRadius },
    style,
  ]
  if (typeof onPress !== 'function') return <View {...rest} style={box} />
  return (
    <Touchable
      {...rest}
      aria-selected={highlighted || undefined}
      pressedOpacity={disabled ? 1 : 0.8}
      onPress={() => onPress()}
      style={box}
    />
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.lg, padding: spacing.md, backgroundColor: '#fff', boxShadow: shadow.mid },
  border: { borderWidth: 1, borderColor: '#f9f7f7' },
  disabled: {
    backgroundColor: '#f2f2f2',
    borderWidth: 1,
    borderColor: 'rgba(121, 121, 121, 0.05)',
    boxShadow: 'none',
  },
  flat: { boxShadow: 'none' },
  flatBorder: { borderWidth: 1, borderColor: 'rgb(238, 238, 238)' },
  noBorder: { borderWidth: 0 },
  highlighted: { borderWidth: 1, borderColor: '#000', boxShadow: 'none' },
})
