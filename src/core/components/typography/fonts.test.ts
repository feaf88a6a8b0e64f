import { Fonts, getFontFamily } from './fonts'
import { lookOf, TypographyTypes } from './types'

test('a weight returns its entry, family or number, and anything else the whole table', () => {
  expect(getFontFamily()).toBe(Fonts)
  expect(getFontFamily('heavy')).toBe(Fonts)
  expect(getFontFamily('common.function toString() { [native code] }')).toBe(Fonts)
  expect(getFontFamily('bold')).toEqual({ fontFamily: '29LTBukra-Bold', fontWeight: '700' })
  expect(getFontFamily('bold', true)).toBe('29LTBukra-Bold')
  expect(getFontFamily('bold', false)).toBe('700')
})

test('names that are not in the list, or in another case, have a look, too', () => {
  expect(lookOf('Heading6')).toBe(lookOf('heading6'))
  expect(lookOf('subTitle2')).toBe(lookOf(TypographyTypes.subtitle2))
  expect(lookOf('heading7').size).toBeGreaterThan(lookOf('body5').size)
  expect(lookOf('unheard of')).toBe(lookOf())
})
