import { AE_RETAIL_CONV_GOLD } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { goldPalette } from '../palettes'

export const conventionalGold = getTheme(
  baseColors({ PRIMARY: '#9E8215', ACCENT: '#9E8215', ACTION: '#9E8215' }),
  { primary: goldPalette, accent: goldPalette, action: goldPalette },
  AE_RETAIL_CONV_GOLD,
  require('./conventionalGold_bg.png'),
)
