import type { TextProps } from 'react-native'

/** A text that must stay on one line: a phone draws it smaller where it would not fit, also one of twice the size. */
export const fitLine: TextProps = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.25 }
