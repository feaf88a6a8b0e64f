import { contrast } from '@/core/theme/readableOn'
import { getSelectedTheme } from '@/themes/selectTheme'
import { type ButtonSettings, buttonLook } from './buttonLook'

const look = (settings: ButtonSettings, segment = 'CONV', platform = 'android') =>
  buttonLook(settings, getSelectedTheme({ userSegments: segment, userType: 'RETAIL', countryCode: 'AE' }), platform)

test('the first look that is asked for wins: outlined, text, filled', () => {
  expect(look({ transparent: true, link: true })).toMatchObject({ mode: 'outlined', style: { borderWidth: 1.5 } })
  expect(look({ link: true })).toMatchObject({ mode: 'text', color: '#c24700' })
  expect(look({})).toMatchObject({ mode: 'contained', color: '#cc4b00', labelStyle: { color: '#ffffff' } })
})

test.each<[ButtonSettings, string, object]>([
  [
    { size: 'xs', fontSize: 18, padding: 20 },
    'ios',
    { fontSize: 14, paddingTop: 3, paddingBottom: 0, fontWeight: '400' },
  ],
  [{ link: true, small: true, fontSize: 18 }, 'android', { fontSize: 14 }],
  [{ link: true, fontSize: 18 }, 'android', { fontSize: 18 }],
  [{ padding: 10 }, 'android', { paddingTop: 10, paddingBottom: 10, fontWeight: '600' }],
  [{ padding: 10 }, 'ios', { paddingTop: 14, paddingBottom: 10 }],
  [{ padding: 10, paddingTopArabic: 0 }, 'ios', { paddingTop: 0 }],
])('the label of %j on %s', (settings, platform, label) => {
  expect(look(settings, 'CONV', platform).labelStyle).toMatchObject(label)
})

test("a segment's own button style overrides every look", () => {
  expect(look({ transparent: true }, 'OZA_PIM')).toMatchObject({
    style: { borderRadius: 50, backgroundColor: '#FFFFFF' },
    labelStyle: { color: '#000000' },
  })
  expect(look({}, 'OZA_PIM').style).toEqual({ borderRadius: 50 })
})

test.each(['CONV', 'CONV_GOLD', 'CONV_PRIVATE', 'ISLAMIC', 'OZA', 'OZA_SIMPLE', 'OZA_PIM'])(
  'labels can be read in the colours of %s',
  (segment) => {
    const filled = look({}, segment)
    expect(contrast(filled.color, String(filled.labelStyle.color))).toBeGreaterThanOrEqual(4.5)
    expect(contrast('#ffffff', look({ link: true }, segment).color)).toBeGreaterThanOrEqual(4.5)
  },
)
