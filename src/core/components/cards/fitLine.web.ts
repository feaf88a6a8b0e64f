import type { TextProps } from 'react-native'

/** Browsers do not shrink a text to its line; without a limit of lines they at least do not cut it. */
export const fitLine: TextProps = {}
