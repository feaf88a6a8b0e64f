import { AE_RETAIL_CONV } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { conventionalPalette } from '../palettes'

export const conventionalRegular = getTheme(
  baseColors({ PRIMARY: '#FF5E00', ACCENT: '#FF5E00', ACTION: '#FF5E00' }),
  { primary: conventionalPalette, accent: conventionalPalette, action: conventionalPalette },
  AE_RETAIL_CONV,
  require('./conventional_bg.png'),
)
