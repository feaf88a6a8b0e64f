import { PAY_LATER, STANDING_INSTRUCTION } from '../../shared/vocabulary'
import { hasDays } from '../hasDays'

test.each([
  [false, 'no day', { type: PAY_LATER }],
  [true, 'a day in the future', { type: PAY_LATER, transferDate: '2027-01-02' }],
  [false, 'a day that is today by now', { type: PAY_LATER, transferDate: '2027-01-01' }],
  [false, 'only a first day', { type: STANDING_INSTRUCTION, startDate: '2027-01-02' }],
  [false, 'a first day in the past', { type: STANDING_INSTRUCTION, startDate: '2026-12-01', endDate: '2027-06-01' }],
] as const)('%s: a schedule can be saved with %s', (expected, _, schedule) => {
  expect(hasDays(schedule, '2027-01-01')).toBe(expected)
})
