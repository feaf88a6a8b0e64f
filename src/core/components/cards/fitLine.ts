import type { TextProps } from 'react-native'

/** For a text that must stay on one line. Phones scale it down if it doesn't fit, even at twice the usual text size. */
export const fitLine: TextProps = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.25 }
