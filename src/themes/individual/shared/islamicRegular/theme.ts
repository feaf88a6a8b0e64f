import { AE_RETAIL_ISLAMIC } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { islamicPalette } from '../palettes'

export const islamicRegular = getTheme(
  baseColors({ PRIMARY: '#047B5F', ACCENT: '#047B5F', ACTION: '#047B5F' }),
  { primary: islamicPalette, accent: islamicPalette, action: islamicPalette },
  AE_RETAIL_ISLAMIC,
  require('./islamic_bg.png'),
)
