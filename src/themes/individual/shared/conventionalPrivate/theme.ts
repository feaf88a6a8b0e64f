import { AE_RETAIL_CONV_PRIVATE } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { privatePalette } from '../palettes'

export const conventionalPrivate = getTheme(
  baseColors({ PRIMARY: '#333333', ACCENT: '#333333', ACTION: '#333333' }),
  { primary: privatePalette, accent: privatePalette, action: privatePalette },
  AE_RETAIL_CONV_PRIVATE,
  require('./conventionalPrivate_bg.png'),
)
