import type { StyleProp, TextProps, TextStyle } from 'react-native'

type Fit = {
  /** Breaks it into lines of similar length. Otherwise only a single word on the last line is avoided. */
  isEven: boolean
  /** It may have Arabic letters, whose dots and tails extend below their line. */
  isArabic: boolean
  /** The line limit. */
  lines?: number
}

/** Adds what each platform needs to break a text into good lines, and to show its letters whole. */
export const fitText = (style: StyleProp<TextStyle>, { isEven, isArabic }: Fit): TextProps => ({
  textBreakStrategy: isEven ? 'balanced' : 'highQuality',
  style: isArabic ? [{ overflow: 'visible' }, style] : style,
})
