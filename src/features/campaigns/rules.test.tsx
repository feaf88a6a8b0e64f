import { readDate } from '@/core/utils/dates'
import { showBdayProgram } from './birthday/birthdayDateHelpers'
import { isBlow } from './birthday/breath'
import {
  birthdayEligibility,
  birthdayEligibilityActionDontShowInSession,
  birthdayEligibilityReducer,
} from './birthday/state'
import { limitError } from './donation/amounts'
import { getDaysLeft, waysOf } from './dream/ways'
import { getGoalAnimation, outcomeOf, swingOf } from './football/game/shots'
import { canLeadSave } from './football/state'

test.each([
  ['1990-06-15', '2026-06-10', false],
  ['1990-06-15', '2026-06-11', true],
  ['1990-06-15', '2026-06-18', true],
  ['1990-06-15', '2026-06-19', false],
  ['1990-01-02', '2026-12-29', false],
  ['1990-01-02', '2026-12-30', true],
  ['1990-12-30', '2027-01-01', true],
  ['1990-12-30', '2027-01-02', false],
  ['', '2026-06-15', false],
])('born on %s, the programme on %s: %s', (born, day, shows) => {
  expect(showBdayProgram(born, readDate(`${day}T10:00`))).toBe(shows)
})

test('only a breath above the threshold blows out the candle', () => {
  expect([15_000, 15_001, -20_000].map((level) => isBlow(Int16Array.of(0, level)))).toEqual([false, true, true])
})

test('dismissing the birthday keeps its record until it is refetched', () => {
  const held = birthdayEligibilityReducer(undefined, birthdayEligibility.success({ cmsId: 'draw' }))
  const putOff = birthdayEligibilityReducer(held, birthdayEligibilityActionDontShowInSession())
  expect(putOff.response).toEqual({ response: { cmsId: 'draw' }, dontShowInSession: true })
  expect(birthdayEligibilityReducer(putOff, birthdayEligibility.request()).response).toEqual({
    dontShowInSession: false,
  })
})

test.each([
  ['', 'minErrorText'],
  ['9.99', 'minErrorText'],
  ['10', ''],
  ['5000', ''],
  ['5000.01', 'maxErrorText'],
])('a donation of "%s"', (amount, error) => {
  expect(limitError((key: string) => key.split('.').at(-1)!, amount)).toBe(error)
})

test('days left are calendar days, and negative after the last one', () => {
  const inDays = (days: number) => readDate(new Date()).add(days, 'day').format('YYYY-MM-DD')
  expect([1, 0, -2].map((days) => getDaysLeft(inDays(days)))).toEqual([1, 0, -2])
})

test('complete ways come last, and are not counted beyond their maximum', () => {
  const ways = waysOf([
    { type: 'BALANCE', count: 5 },
    { type: 'VTC', count: 3 },
  ])
  expect(ways).toMatchObject([
    { type: 'VTC', complete: false },
    { type: 'BALANCE', steps: { count: 3 }, complete: true },
  ])
})

test('if the bank returns no ways, all are offered and none is counted', () => {
  const ways = waysOf()
  expect(ways).toHaveLength(9)
  expect(ways.every(({ steps, complete }) => !steps && !complete)).toBe(true)
})

test.each([
  [0, -160, 'STRAIGHT', 'goal'],
  [-80, -150, 'TOP_LEFT', 'goal'],
  [30, -50, 'LOW_RIGHT', 'weak'],
  [0, -300, 'HIGH_STRAIGHT', 'high'],
  [170, -40, 'HIGH_RIGHT', 'wide'],
])('a swipe by %i and %i is %s', (x, y, outcome, verdict) => {
  expect(outcomeOf(swingOf(x, y, 400), 25, 60)).toBe(outcome)
  expect(getGoalAnimation(outcome).verdict).toBe(verdict)
})

test.each([
  [1, undefined, 2, true],
  [2, undefined, 2, false],
  [1, undefined, undefined, false],
  // The list couldn't be loaded.
  [undefined, {}, 2, true],
  [undefined, { errorCode: 'E_NOT_IN_CAMPAIGN' }, 2, false],
])('with %s games waiting, the error %j and room for %s, a top-up earns one: %s', (count, error, room, earns) => {
  const response = count ? Array.from({ length: count }, () => ({ transactionRefNo: '1' })) : null
  expect(canLeadSave({ response, error: error ?? null }, { noOfTransactionAllow: room })).toBe(earns)
})
