import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import type * as Android from './fitText'

/** An iPhone clips every text at its box, so the box gets higher, and what follows stays where it is. */
function roomForDots(style: StyleProp<TextStyle>): TextStyle {
  const { fontSize = 0, ...own } = StyleSheet.flatten(style) ?? {}
  const padding = own.paddingBottom ?? own.paddingVertical ?? own.padding ?? 0
  const margin = own.marginBottom ?? own.marginVertical ?? own.margin ?? 0
  // Only below: phones ignore a padding above when they align texts by their baseline.
  const room = Math.ceil(fontSize * PixelRatio.getFontScale() * 0.25)
  return { paddingBottom: Number(padding) + room, marginBottom: Number(margin) - room }
}

export const fitText: typeof Android.fitText = (style, { isArabic }) => ({
  lineBreakStrategyIOS: 'push-out',
  style: isArabic ? [style, roomForDots(style)] : style,
})
