/*
 * Tables of inputs and expected results fix how missing fields count when the wealth pages judge
 * an investor, the age of a risk profile and the form of a rating.
 */
import { isProfileExpired, isKnownInvestor, mayBeInvestor, ratingOf } from './investor'

// An account list, even an empty one, decides before `onboardable` is looked at: the third row is
// true despite `onboardable: true`, the last one false despite `onboardable: false`.
test.each([
  [{}, true],
  [{ onboardable: true }, false],
  [{ onboardable: true, accounts: [{ accountNumber: '1', currency: 'AED' }] }, true],
  [{ onboardable: false, accounts: [] }, false],
])('with the data %j, the customer may be an investor: %s', (investor, isOpen) =>
  expect(mayBeInvestor(investor)).toBe(isOpen),
)

// `onboardable: true` outweighs the products in the last row. Otherwise a classification or
// products are enough, and the fourth row has neither.
test.each([
  [{ onboardable: false, clientClassification: 'ORDINARY' }, false, true],
  [{ clientClassification: 'ORDINARY' }, false, true],
  [{ onboardable: false }, true, true],
  [{ onboardable: false }, false, false],
  [{ onboardable: true }, true, false],
])('with %j, and wealth products %s, the home offers an investor more: %s', (criteria, hasProducts, offers) =>
  expect(isKnownInvestor(criteria, hasProducts)).toBe(offers),
)

// 1e9 ms is about 11.6 days, so rounding to whole days can't flip a result. Without a date, a
// profile counts as not expired.
test.each([
  [{ nextRenewalDate: Date.now() + 1e9 }, false],
  [{ nextRenewalDate: Date.now() - 1e9 }, true],
  [{}, false],
])('a risk profile with %j has expired: %s', (profile, expired) => expect(isProfileExpired(profile)).toBe(expired))

test.each([
  ['R3', 'R3'],
  ['3', 'R3'],
  [3, 'R3'],
  ['r5', 'R5'],
  ['Balanced', undefined],
  [undefined, undefined],
])('the rating %p has the texts of %p', (riskRating, key) => expect(ratingOf({ riskRating })).toBe(key))
