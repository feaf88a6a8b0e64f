import {
  ROUTE_BOOST_GROUP_CREATION,
  ROUTE_BOOST_REFERRALCODE_SCREEN,
  ROUTE_DASHBOARD,
} from '@/core/navigation/routeNames'
import { getNewFundsErrorCode, isClosed, newFundsIn, openWays, whyNoDeposit } from './deposits'
import { joinErrorOf } from './joinErrors'
import { limitsOf, ratesOf } from './rates'

test.each([
  [0, '2.00', 0, { nextInterest: '2.00', deposit: 5000 }],
  [9999, '2.00', 0, { nextInterest: '2.25', deposit: 1 }],
  [9999.5, '2.25', 0.25, { nextInterest: '2.50', deposit: 15_000.5 }],
  [10_000, '2.25', 0.25, { nextInterest: '2.50', deposit: 15_000 }],
  [12_000.1, '2.25', 0.25, { nextInterest: '2.50', deposit: 12_999.9 }],
  [150_000, '3.75', 1, null],
])('a group with %d earns %s', (total, rate, progress, next) => {
  const rates = ratesOf()
  expect(rates.getInterestRate(total)).toBe(rate)
  expect(rates.getInterestRateProgress(total)).toBe(progress)
  expect(rates.getNextInterestRateAndDeposit(total)).toEqual(next)
})

test.each([
  [undefined, '2.00'],
  ['OLD', '1.00'],
  ['UNKNOWN', '1.00'],
])('the table %s begins at %s', (name, rate) => {
  const table = (interestRate: number) => [{ id: 1, interestRate, lowerLimit: 1, upperLimit: 9 }]
  const slabs = [
    { name: 'OLD', slabLimits: table(1) },
    { name: 'NEW', latest: true, slabLimits: table(2) },
  ]
  expect(ratesOf({ slabs }, name).minInterestRate).toBe(rate)
})

test.each([
  [0, 145_000, undefined],
  [0, 145_001, 'notAccepting'],
  [3000, 149_999, undefined],
  [3000, 150_000, 'notAccepting'],
  [100_000, 150_000, 'exceededMax'],
])('with %d of %d paid in, another deposit is stopped by %s', (own, total, reason) => {
  expect(whyNoDeposit(limitsOf(), own, total)).toBe(reason)
})

test.each([
  [
    { memberContribution: 3000, totalAmount: 140_000, memberCount: 49 },
    { mayDeposit: true, mayInvite: true },
  ],
  [
    { memberContribution: 3000, totalAmount: 140_000, memberCount: 50 },
    { mayDeposit: true, mayInvite: false },
  ],
  [
    { memberContribution: 3000, totalAmount: 149_000 },
    { mayDeposit: true, mayInvite: false },
  ],
  [
    { memberContribution: 3000, totalAmount: 150_000 },
    { mayDeposit: false, mayInvite: false },
  ],
  [{}, { mayDeposit: true, mayInvite: true }],
])('a group of which %j is known still offers %j', (group, ways) => expect(openWays(limitsOf(), group)).toEqual(ways))

test.each([
  [undefined, false],
  ['OPEN', false],
  ['EXPIRED', true],
  ['DISSOLVED', true],
])('a group whose status is %s is closed: %s', (status, closed) => expect(isClosed({ status })).toBe(closed))

test.each([
  [7000, 7000],
  [0, 0],
  [{ newFunds: '7000.50' }, 7000.5],
  [{ amount: 7000 }, undefined],
  ['', undefined],
  [undefined, undefined],
])('new funds received as %j are %s', (data, amount) => expect(newFundsIn(data)).toBe(amount))

test.each([
  [0, 0, 'NO_NEW_FUNDS'],
  [3000, 5000, 'NOT_ENOUGH_NEW_FUNDS'],
  [5000, 5000, 'PARTIAL_NEW_FUNDS'],
])('new funds of %d against %d are %s', (newFunds, least, code) => {
  expect(getNewFundsErrorCode(newFunds, least)).toBe(code)
})

test.each([
  [undefined, 'invalide_code', ROUTE_BOOST_REFERRALCODE_SCREEN],
  ['E_GROUP_DISSOLVED', 'groupExpired', ROUTE_BOOST_GROUP_CREATION],
  ['E_OZABOOST_INVALID_SEGMENT', 'notEligible', ROUTE_DASHBOARD],
  ['OTHER', 'invalide_code', ROUTE_BOOST_GROUP_CREATION],
])('the refusal %s shows %s', (code, message, next) => {
  expect(joinErrorOf(code)).toMatchObject({ message, next })
})
