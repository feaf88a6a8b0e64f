import type { ViewStyle } from 'react-native'

/**
 * Makes a style mirror in Arabic in browsers, too: phones also mirror `paddingLeft` automatically, browsers only
 * `paddingStart`.
 */
export function logicalStyle<Style extends ViewStyle>(style: Style): ViewStyle {
  const entries = Object.entries(style).map(([name, value]) => [
    name
      .replace(/^(padding|margin|border(?:Top|Bottom)?)Left/, '$1Start')
      .replace(/^(padding|margin|border(?:Top|Bottom)?)Right/, '$1End'),
    value,
  ])
  return Object.fromEntries(entries)
}
