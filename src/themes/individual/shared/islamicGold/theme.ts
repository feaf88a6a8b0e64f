import { AE_RETAIL_ISLAMIC } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { goldPalette } from '../palettes'

export const colors = baseColors({ PRIMARY: '#9E8215', ACCENT: '#9E8215', ACTION: '#9E8215' })

export const islamicGold = getTheme(
  colors,
  { primary: goldPalette, accent: goldPalette, action: goldPalette },
  AE_RETAIL_ISLAMIC,
  require('./islamicGold_bg.png'),
)
