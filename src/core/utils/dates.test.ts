import { changeLanguage } from '@/core/i18n/texts'
import {
  bankNow,
  bankToday,
  DateFormat,
  formatTimeToAmPm,
  getDateDiffInDays,
  getFormattedDate,
  isExpiredDate,
  nextDueDateMonthly,
  nextDueDateYearly,
  noteBankTime,
  toDate,
} from './dates'

afterEach(() => {
  changeLanguage('en')
  jest.useRealTimers()
})

test.each([
  ['2026-12-05', DateFormat.DD_MM_YYYY, '05/12/2026'],
  ['05/12/2026', DateFormat.YYYY_MM_DD, '2026-12-05'],
  ['05-12-2026', DateFormat.DO_MM_YYYY, '5th Dec 2026'],
  [new Date('2026-12-05T08:30Z'), DateFormat.DD_MM_YYYY_HH_MM_A, '05/12/2026 12:30 PM'],
  ['2026-12-05T20:30:00Z', DateFormat.DD_MM_YYYY_HH_MM_A, '06/12/2026 12:30 AM'],
  ['1796459400000', DateFormat.YYYY_MM_DD_HH_MM, '2026-12-05 12:30'],
  ['05/12/2026 02:30 PM', DateFormat.YYYY_MM_DD_HH_MM, '2026-12-05 14:30'],
  ['05-Dec-2026', DateFormat.DD_MM_YYYY, '05/12/2026'],
  ['5 December 2026', DateFormat.DD_MM_YYYY, '05/12/2026'],
  ['31/02/2026', DateFormat.DD_MM_YYYY, ''],
  ['soon', DateFormat.DD_MM_YYYY, ''],
  ['', DateFormat.DD_MM_YYYY, ''],
  [undefined, DateFormat.DD_MM_YYYY, ''],
  [false as never, DateFormat.DD_MM_YYYY, ''],
])('%s as %s is formatted as %s', (date, format, text) => {
  expect(getFormattedDate(date, format)).toBe(text)
})

test('an instant is the same in every zone', () => {
  for (const text of ['2026-12-05T10:30:00.5Z', '2026-12-05T14:30:00.500+0400', '2026-12-05 05:00:00.500-05:30'])
    expect(toDate(text)?.toISOString()).toBe('2026-12-05T10:30:00.500Z')
})

test('Arabic translates the month and the half of the day, but not the digits', () => {
  changeLanguage('ar')
  expect(getFormattedDate('2026-12-05', DateFormat.DO_MM_YYYY)).toBe('5 ديسمبر 2026')
  expect(['09:05', '12:00', '23:59'].map(formatTimeToAmPm)).toEqual(['9:05 ص', '12:00 م', '11:59 م'])
})

test('times of day', () => {
  expect(['00:00', '9:05', '12:00', '14:30:00', 'noon'].map(formatTimeToAmPm)).toEqual([
    '12:00 AM',
    '9:05 AM',
    '12:00 PM',
    '2:30 PM',
    'noon',
  ])
})

test('a payment of the 31st falls on the last day of a short month and comes back after it', () => {
  jest.useFakeTimers({ now: new Date('2026-01-30T21:00Z') })
  expect(getFormattedDate(nextDueDateMonthly('2025-10-31'))).toBe('28/02/2026')
  jest.setSystemTime(new Date('2026-02-28T21:00Z'))
  expect(getFormattedDate(nextDueDateMonthly('2025-10-31'))).toBe('31/03/2026')
  expect(getFormattedDate(nextDueDateYearly('2024-02-29'))).toBe('28/02/2027')
})

test('days between two dates, and days that have passed', () => {
  jest.useFakeTimers({ now: new Date('2026-06-10T11:00Z') })
  expect(getDateDiffInDays('2026-06-20', '2026-06-10')).toBe(10)
  expect(getDateDiffInDays('2026-06-11', new Date())).toBe(1)
  expect(['10/06/2026', '11/06/2026', '2026-06-01', ''].map(isExpiredDate)).toEqual([true, false, false, false])
})

test('the bank’s day comes from its responses, not from a phone with a wrong clock', () => {
  jest.useFakeTimers({ now: Date.parse('2026-12-04T10:00:00Z') })
  noteBankTime('Sat, 05 Dec 2026 10:30:00 GMT')
  expect(bankNow().format(DateFormat.YYYY_MM_DD_HH_MM)).toBe('2026-12-05 14:30')
  noteBankTime(undefined)
  expect(bankToday()).toBe('2026-12-05')
  noteBankTime('Fri, 04 Dec 2026 10:00:30 GMT')
  expect(bankNow().format(DateFormat.YYYY_MM_DD_HH_MM)).toBe('2026-12-04 14:00')
})
