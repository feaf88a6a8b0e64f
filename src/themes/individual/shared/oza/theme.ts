import { AE_RETAIL_OZA } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { businessPalette, primary } from '../palettes'

export const oza = getTheme(
  baseColors({ PRIMARY: '#FF5E00', ACCENT: '#1A4198', ACTION: '#1A4198' }),
  { primary: primary, accent: businessPalette, action: businessPalette },
  AE_RETAIL_OZA,
  require('./oza_bg.png'),
)
