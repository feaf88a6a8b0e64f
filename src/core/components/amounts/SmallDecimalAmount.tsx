import type { ReactNode } from 'react'
import { Platform, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { isRightToLeft } from '@/core/i18n/texts'
import { splitAmount } from './splitAmount'

type Props = { children?: ReactNode; style?: StyleProp<TextStyle>; decimals?: number }

const decimalSize = (size: number) => (size > 24 ? 18 : size > 16 ? 12 : size - 2)

/** An amount within a text, with smaller decimals. `style` is that of the surrounding text. */
export function SmallDecimalAmount({ children, style, decimals }: Props) {
  const value = Array.isArray(children) ? children.join('') : children
  const amount =
    typeof value === 'string' || typeof value === 'number' ? splitAmount(String(value), decimals) : undefined
  if (!amount) return value

  const { fontSize = 0, fontWeight } = StyleSheet.flatten(style) ?? {}
  // In a right-to-left line a minus would move behind the digits.
  const sign = isRightToLeft() && amount.whole.startsWith('-') ? '\u200E' : ''
  if (fontSize <= 2 || !amount.decimals) return sign + amount.whole
  const small = {
    fontSize: decimalSize(fontSize),
    fontWeight: Platform.OS === 'android' ? 'normal' : fontWeight,
  } as const
  return (
    <>
      {`${sign}${amount.whole}.`}
      <Text style={[style, small]}>{amount.decimals}</Text>
    </>
  )
}
