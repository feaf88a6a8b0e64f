import { getTrackerStatus } from './activationSteps'
import { cardOffers } from './cardOffers'

const t = (key: string) => key

test('card offers show what the bank has words for and does not hold back', () => {
  const texts = { ecOfferText: 'a', btOfferText: 'b', beppOfferText: 'c' }
  const titles = (...given: Parameters<typeof cardOffers>) => cardOffers(...given).map(({ title }) => title)
  expect(titles({ ...texts, showEasyCashOnDashboard: false }, true)).toEqual(['Balance transfer', 'Balance Conversion'])
  expect(titles({ ...texts, btOfferText: '' }, false)).toEqual(['Easy cash'])
  expect(titles(null, true)).toEqual([])
})

test.each([
  ['PENDING_FULFILLMENT', '2026-12-05', 1, '05 Dec 2026'],
  ['PENDING_FULFILLMENT', undefined, 1, ''],
  ['PENDING_WITH_BPM', '2026-12-05', 2, 'accountActivation.inProgress'],
  ['CUSTOMER_CLARIFICATION', undefined, 2, ''],
  ['EFR_SUBMIT_DOCS', undefined, 1, ''],
  ['NOT_FOUND', undefined, undefined, undefined],
  [undefined, undefined, undefined, undefined],
])('in state %s of %s the opening of an account is at step %s: %s', (state, date, progress, statusText) => {
  const status = getTrackerStatus(state, date, t)
  expect([status?.progress, status?.statusText]).toEqual([progress, statusText])
})
