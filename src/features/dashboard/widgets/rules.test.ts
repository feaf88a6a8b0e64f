import { getTrackerStatus, mayAwaitCard } from './activationSteps'
import { cardOffers } from './cardOffers'
import './texts'

const t = (key: string) => key

test('card offers include those that have texts and aren’t restricted', () => {
  const texts = { ecOfferText: 'a', btOfferText: 'b', beppOfferText: 'c' }
  const titles = (...given: Parameters<typeof cardOffers>) => cardOffers(...given).map(({ title }) => title)
  expect(titles({ ...texts, showEasyCashOnDashboard: false }, true)).toEqual(['Balance transfer', 'Balance Conversion'])
  expect(titles({ ...texts, btOfferText: '' }, false)).toEqual(['Easy cash'])
  expect(titles(null, true)).toEqual([])
})

test('the tracker shows the courier’s day, and mentions a welcome kit only if there is one', () => {
  const textOf = (date: string | number, who = {}) => getTrackerStatus('PENDING_FULFILLMENT', date, t, who)?.statusText
  expect(textOf('2099-12-05T14:30:00')).toBe('05/12/2099 02:30 PM')
  expect(textOf('2099-12-05T14:30:00', { isGold: true })).toBe('05 Dec 2099')
  expect(textOf('2026-12-05')).toBe('')
  expect(textOf('2099-12-05', { isOza: true })).toBeUndefined()
  expect(getTrackerStatus('EFR_SUBMIT_DOCS', undefined, t, { isOza: true })?.progress).toBe(1)
})

test.each([
  ['PENDING_FULFILLMENT', '2099-12-05', 1, '05/12/2099'],
  ['PENDING_FULFILLMENT', undefined, 1, ''],
  ['PENDING_WITH_BPM', '2099-12-05', 2, 'accountActivation.inProgress'],
  ['CUSTOMER_CLARIFICATION', undefined, 2, ''],
  ['EFR_SUBMIT_DOCS', undefined, 1, ''],
  ['NOT_FOUND', undefined, undefined, undefined],
  [undefined, undefined, undefined, undefined],
])('in state %s with the date %s, the opening of an account is at step %s: %s', (state, date, progress, statusText) => {
  const status = getTrackerStatus(state, date, t)
  expect([status?.progress, status?.statusText]).toEqual([progress, statusText])
})

test.each([
  ['PENDING_FULFILLMENT', true, true],
  ['EFR_SUBMIT_DOCS', true, true],
  // The welcome kit has been delivered by then; the digital brand has none.
  ['PENDING_WITH_BPM', false, true],
  ['EFR_STP_FULFILLMENT', false, true],
  ['ACTIVATED', false, false],
  [undefined, false, false],
])('with an opening in state %s, the card may not have been delivered: %s, in Oza %s', (state, isOnItsWay, isInOza) =>
  expect([mayAwaitCard(state, false), mayAwaitCard(state, true)]).toEqual([isOnItsWay, isInOza]),
)
