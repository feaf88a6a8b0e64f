import { AE_RETAIL_ISLAMIC } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { privatePalette } from '../palettes'

export const islamicPrivate = getTheme(
  baseColors({ PRIMARY: '#333333', ACCENT: '#333333', ACTION: '#333333' }),
  { primary: privatePalette, accent: privatePalette, action: privatePalette },
  AE_RETAIL_ISLAMIC,
  require('./islamicPrivate_bg.png'),
)
