import { readDate } from '@/core/utils/dates'
import { checkDocument, subsetCheck } from './documents'

const day = (count: number, unit: 'day' | 'year', days = 0) =>
  readDate(new Date()).add(count, unit).add(days, 'day').format('YYYY-MM-DD')

test.each([
  [day(-18, 'year'), day(2, 'day'), undefined],
  [day(-18, 'year', 1), day(2, 'day'), 'E_UNDER_18'],
  [day(-65, 'year'), day(2, 'day'), 'E_ABOVE_65'],
  [day(-30, 'year'), day(1, 'day'), 'E_INVALID_OCR_EID_EXPIRED'],
  [day(-17, 'year'), day(-1, 'day'), 'E_UNDER_18'],
  [undefined, day(2, 'day'), undefined],
])('an Emirates ID with birth date %s and expiry date %s: %s', (birth_date, expiry_date, code) => {
  expect(checkDocument({ birth_date, expiry_date }, 'EID')).toBe(code)
})

test.each([
  ['aa b cc', 'Aa Bbb Cc', true, true],
  ['aa', 'aaa cc', false, false],
  ['a b', 'a b', false, false],
  ['aa bb cc dd', 'aa bb cc', true, false],
  ['aa aa', 'aa cc', false, false],
])('the name %s beside %s', (name, reference, isValidName, allPartsMatching) => {
  expect(subsetCheck(name, reference)).toEqual({ isValidName, allPartsMatching })
})
