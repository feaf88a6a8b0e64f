import { AE_RETAIL_OZA } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { ozaSimpleAccentPalette, ozaSimplePrimaryPalette } from '../palettes'

export const ozaSimple = getTheme(
  baseColors({ PRIMARY: '#7A2182', ACCENT: '#80B79E', ACTION: '#7A2182' }),
  { primary: ozaSimplePrimaryPalette, accent: ozaSimpleAccentPalette, action: ozaSimplePrimaryPalette },
  AE_RETAIL_OZA,
  require('./ozaSimple_bg.png'),
)
