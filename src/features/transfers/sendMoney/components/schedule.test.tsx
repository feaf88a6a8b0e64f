import { PAY_LATER, STANDING_INSTRUCTION } from '../../shared/vocabulary'
import { hasDays } from '../hasDays'

test.each([
  [false, 'no day', { type: PAY_LATER }],
  [true, 'a day ahead', { type: PAY_LATER, transferDate: '2027-01-02' }],
  [false, 'a day that has come since', { type: PAY_LATER, transferDate: '2027-01-01' }],
  [false, 'a first day alone', { type: STANDING_INSTRUCTION, startDate: '2027-01-02' }],
  [false, 'a first day that has come', { type: STANDING_INSTRUCTION, startDate: '2026-12-01', endDate: '2027-06-01' }],
] as const)('%s: a schedule can be saved with %s', (expected, _, schedule) => {
  expect(hasDays(schedule, '2027-01-01')).toBe(expected)
})
