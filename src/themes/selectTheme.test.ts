/*
 * Checks which theme a segment, country and user type lead to, and which colour a path finds in
 * it. The real themes are used, so a change to one of the listed colours must be made here too.
 */
import { toRgba } from '@/core/utils/toRgba'
import { getSelectedTheme, segmentThemes, selectThemeForSegment } from './selectTheme'

const choose = (userSegments?: string, countryCode = 'AE', userType = 'RETAIL') =>
  selectThemeForSegment({ userSegments, countryCode, userType })
const conventional = segmentThemes.CONV

// The country is trimmed and put in capitals, the user type only put in capitals, and the segment
// must match exactly. So ' ae ' is found, but ' RETAIL' and 'conv_gold' end at the conventional
// theme.
test.each([
  ['CONV_GOLD', ' ae ', 'retail', segmentThemes.CONV_GOLD],
  ['conv_gold', 'AE', 'RETAIL', conventional],
  ['CONV_GOLD', 'AE', ' RETAIL', conventional],
  ['CONV_GOLD', 'QA', 'RETAIL', conventional],
  ['CONV_GOLD', '', 'RETAIL', conventional],
  ['CONV_GOLD', 'AE', '', conventional],
  ['', 'AE', 'RETAIL', conventional],
  ['constructor', 'AE', 'RETAIL', conventional],
  ['OZA_BUDGET', 'AE', 'RETAIL', segmentThemes.OZA],
])('segment "%s", country "%s", user type "%s"', (segment, country, type, theme) => {
  // `toBe` compares identity, so a copy of the right theme would fail too.
  expect(choose(segment, country, type)).toBe(theme)
})

// A path must end at a colour. It gives an empty text if it stops at a palette ('primaryPalette'),
// goes on past a colour ('primary.50.none') or names a shade that the theme lacks.
test.each([
  ['OZA_PIM', 'primary', '#F19E1D'],
  ['OZA_PIM', 'accent', '#A2348A'],
  ['OZA_PIM', 'primary.800', ''],
  ['OZA_PIM', 'action.500', ''],
  ['ISLAMIC_GOLD', 'primary', '#9E8215'],
  ['CONV', 'primary.50', '#FCE9E6'],
  ['CONV', 'primaryPalette.500', '#FF5E00'],
  ['CONV', 'neutral.GrayishGray', '#D7D7D7'],
  ['CONV', 'neutralColors.white', ''],
  ['CONV', 'primary.50.none', ''],
  ['CONV', 'primaryPalette', ''],
  ['CONV', '', ''],
])('in %s the path "%s" is the colour "%s"', (segment, path, color) => {
  expect(getSelectedTheme({ userSegments: segment, countryCode: 'AE', userType: 'RETAIL' }).get(path)).toBe(color)
})

test('an opacity turns the colour into an rgba text', () => {
  expect(conventional.get('neutral.GrayishGray', 0.25)).toBe(toRgba('#D7D7D7', 0.25))
  expect(conventional.get('nowhere', 0.25)).toBe('')
})

test("the app's theme has the brand's fonts and is always the same object", () => {
  const choice = { userSegments: 'ISLAMIC', countryCode: 'AE', userType: 'RETAIL' }
  expect(getSelectedTheme(choice).fonts.bold).toEqual({ fontFamily: '29LTBukra-Bold', fontWeight: '700' })
  // The spread makes a new choice with equal values, so this fails if the cache goes by the choice
  // object.
  expect(getSelectedTheme(choice)).toBe(getSelectedTheme({ ...choice }))
})
