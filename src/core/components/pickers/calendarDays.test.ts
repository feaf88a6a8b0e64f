import { bankDay } from '@/core/utils/dates'
import { addMonths, atNoon, fromPhonesZone, inPhonesZone, rangeAtNoon, weeksOf, withinRange } from './calendarDays'

const day = (text: string) => new Date(`${text}T12:00:00Z`)

test('an instant is converted to the day at the bank, and a chosen day stays the same', () => {
  expect(atNoon(new Date('2024-03-04T20:30Z'))).toEqual(day('2024-03-05'))
  expect(atNoon(new Date('2024-03-05T19:30Z'))).toEqual(day('2024-03-05'))
  expect(bankDay(day('2024-03-05'))).toBe('2024-03-05')
})

test.each([
  ['2024-01-31', 1, '2024-02-29'],
  ['2024-03-31', -1, '2024-02-29'],
  ['2024-12-15', 1, '2025-01-15'],
])('%s with %i months added is %s', (from, count, to) => {
  expect(addMonths(day(from), count)).toEqual(day(to))
})

test('a month is laid out in weeks from Monday', () => {
  const weeks = weeksOf(day('2024-09-10')).map((week) => week.map((date) => date?.getUTCDate() ?? 0))
  expect(weeks[0]).toEqual([0, 0, 0, 0, 0, 0, 1])
  expect(weeks.at(-1)).toEqual([30, 0, 0, 0, 0, 0, 0])
  expect(weeks).toHaveLength(6)
  expect(weeksOf(day('2027-02-01'))).toHaveLength(4)
})

test('a day outside the range becomes the nearest one within it', () => {
  const range = { minimumDate: day('2024-03-01'), maximumDate: day('2024-03-31') }
  expect(withinRange(day('2024-02-01'), range)).toEqual(day('2024-03-01'))
  expect(withinRange(day('2024-04-01'), range)).toEqual(day('2024-03-31'))
  expect(withinRange(day('2024-03-15'), range)).toEqual(day('2024-03-15'))
})

test('a range that the phone’s pickers would refuse is mended', () => {
  const first = day('2024-03-05')
  expect(rangeAtNoon({ minimumDate: first, maximumDate: '2024-03-04' })).toEqual({
    minimumDate: first,
    maximumDate: first,
  })
  expect(rangeAtNoon({ minimumDate: 'unknown', maximumDate: first })).toEqual({ maximumDate: first })
})

test("a day stays the same in the phone's zone and back", () => {
  for (const text of ['1910-01-01', '2026-03-29', '2026-10-25']) {
    const inZone = inPhonesZone(atNoon(text))
    expect([inZone.getFullYear(), inZone.getMonth() + 1, inZone.getDate()]).toEqual(text.split('-').map(Number))
    expect(fromPhonesZone(inZone)).toEqual(atNoon(text))
  }
})
