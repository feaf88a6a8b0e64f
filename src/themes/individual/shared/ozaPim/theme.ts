import { AE_RETAIL_OZA } from '@/themes/appIcons'
import { baseColors, getTheme } from '../getTheme'
import { ozaPimActionPalette, ozaPimPrimaryPalette } from '../palettes'

export const ozaPim = getTheme(
  baseColors({
    PRIMARY: '#F19E1D',
    ACCENT: '#A2348A',
    ACTION: '#A2348A',
    SECONDARY_TEXT: '#1A4198',
  }),
  { primary: ozaPimPrimaryPalette, accent: ozaPimActionPalette, action: ozaPimActionPalette },
  AE_RETAIL_OZA,
  require('./image-bg.png'),
  { style: { borderRadius: 50, transparentBackgroundColor: '#FFFFFF' }, labelStyle: { color: '#000000' } },
)
