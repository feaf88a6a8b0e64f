import { Mapper } from '@/themes/individual/shared/palettes'
import { segmentThemes } from '@/themes/selectTheme'
import { contrast, inkOf, readableOn } from './readableOn'

test.each(Object.entries(Mapper))('texts on the tile of %s can be read', (_, { themeColor }) => {
  expect(contrast(themeColor, readableOn(themeColor))).toBeGreaterThanOrEqual(4.5)
})

test.each(Object.entries(segmentThemes))(
  "the colour texts of %s can be read on white and on the segment's tint",
  (_, theme) => {
    for (const family of ['primary', 'action', 'accent']) {
      expect(contrast('#ffffff', inkOf(theme, family))).toBeGreaterThanOrEqual(4.5)
      expect(contrast(theme.get(`${family}.50`), inkOf(theme, family))).toBeGreaterThanOrEqual(4.5)
    }
  },
)
