import { AE_RETAIL_ISLAMIC } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { goldPalette } from '../palettes'

export const islamicGold = getTheme(
  baseColors({ PRIMARY: '#9E8215', ACCENT: '#9E8215', ACTION: '#9E8215' }),
  { primary: goldPalette, accent: goldPalette, action: goldPalette },
  AE_RETAIL_ISLAMIC,
  require('./islamicGold_bg.png'),
)
