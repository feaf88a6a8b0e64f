import type { Translate } from '@/core/i18n/textKeys'
import { getGoalInfo, progressOf, remainingOf } from '../shared/goalProgress'
import { inTurns } from './avatars/useAvatarChange'
import { getPimChildErrorDetails } from './errors'
import { getGoalAccountActions } from './goals/goalActions'
import { getChildAccountActivationStatus } from './home/childActivationTracker'

const t = ((key: string) => key.replace('codes.oza.pim.child.', '')) as Translate

test.each([
  [0, 500, 'zero'],
  [33.5, 100, 'less-than-33'],
  [34, 100, 'less-than-67'],
  [66.99, 100, 'less-than-67'],
  [67, 100, 'less-than-99'],
  [99.99, 100, 'less-than-99'],
  [100, 100, 'complete'],
  [10, 0, 'complete'],
  [0, 0, 'zero'],
])('%d saved of %d is "%s"', (saved, target, status) => expect(getGoalInfo(t, saved, target).status).toBe(status))

test.each([
  [320, 300, 1, 0],
  [0, 0, 0, 0],
  [99.9, 100, 0.999, 0.1],
])('%d saved of %d fills %d of the bar and leaves %d', (saved, target, progress, remaining) => {
  expect(progressOf(saved, target)).toBeCloseTo(progress, 5)
  expect(remainingOf(saved, target)).toBe(remaining)
})

test('a reached goal can be completed but not topped up, and any other can be closed', () => {
  const open = (isReached: boolean) =>
    getGoalAccountActions(isReached, t).flatMap((one) => (one.isDisabled ? [] : one.id))
  expect(open(true)).toEqual(['ACCOUNT_DETAILS', 'COMPLETE_GOAL'])
  expect(open(false)).toEqual(['ACCOUNT_DETAILS', 'ADD_MONEY', 'CLOSE_GOAL'])
})

test.each([
  ['PARENT_ACTIVATION_PENDING', 0, 0],
  ['PENDING_FULFILLMENT', 0, 0],
  ['CUSTOMER_CLARIFICATION', 2, 1],
  ['EFR_STP_FULFILLMENT', 3, 3],
  ['ACTIVATED', 4, 4],
])('the tracker at %s has the picture %d and %d highlighted steps', (status, index, highlighted) => {
  const steps = [0, 1, 2, 3].map((step) => getChildAccountActivationStatus(status, step))
  expect([steps[0]?.index, steps.filter(({ opacity }) => opacity === 1).length]).toEqual([index, highlighted])
})

test('the avatars of both lists alternate, and the rest of the longer one follows', () => {
  const of = (...images: string[]) => images.map((image) => ({ image }))
  expect(inTurns({ male: of('m1'), female: of('f1', 'f2') })).toEqual(['m1', 'f1', 'f2'])
  expect(inTurns({ male: of('m1', 'm2') })).toEqual(['m1', 'm2'])
})

test.each([
  ['CREATE_GOAL_ERROR', 'goals.create.error.heading'],
  ['GOAL_TOP_UP_ERROR', 'genericError.errorMessage'],
  ['TN-4101', 'genericError.errorMessage'],
])('the error %s is shown as %s', (code, key) => expect(getPimChildErrorDetails(t, code).errorMessage).toBe(key))
