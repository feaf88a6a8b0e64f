import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import type * as Android from './fitText'

/** A browser clips only a text with a line limit. */
function roomForDots(style: StyleProp<TextStyle>, lines: number): object {
  if (lines === 1) return { overflowX: 'clip', overflowY: 'visible' }
  // Unclipped, several lines would be followed by the next one.
  return { lineHeight: Math.round((StyleSheet.flatten(style)?.fontSize ?? 0) * 1.75) }
}

export const fitText: typeof Android.fitText = (style, { isEven, isArabic, lines }) => ({
  style: [
    { textWrapStyle: isEven ? 'balance' : 'pretty' } as object,
    style,
    isArabic && !!lines && roomForDots(style, lines),
  ],
})
