import type { ViewStyle } from 'react-native'

/**
 * A style that mirrors in Arabic in the browser too: phones turn `paddingLeft` round by themselves, browsers only turn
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
