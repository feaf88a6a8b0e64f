/*
 * Pins down the rules for balances, usable accounts, the default account, price plan sections and
 * rate requests. The cases are plain objects passed straight to the helpers, with no store or
 * screen.
 */
import {
  checkAccountValid,
  checkBalance,
  getCurrentAccountNumber,
  groupPricePlanCategory,
  rateQueryOf,
} from './investmentHelpers'

// A balance equal to the amount is enough, because the comparison is strict. Sales and withdrawals
// pass even at 0, since they bring money in.
test.each([
  [100, 'buy', false],
  [99.99, 'deposit', true],
  [0, 'sell', false],
  [0, 'withdraw', false],
] as const)('with %s in the account, whether 100 to %s overdraws it is %s', (available, type, overdraws) =>
  expect(checkBalance(available, 100, type)).toBe(overdraws),
)

// `XAUINV` isn't in the list of excluded account types, so that row fails on its currency alone.
// The dormant account has the right currency and fails on its status.
test.each([
  [{ currency: 'USD' }, 'trading', true],
  [{ currency: 'USD' }, 'gold', false],
  [{ currency: 'AED', accountType: 'TMSPRD' }, 'trading', false],
  [{ currency: 'XAU', accountType: 'XAUINV' }, 'trading', false],
  [{ currency: 'AED', status: 'DORMANT' }, 'silver', false],
] as const)('whether %j can be used for %s is %s', (account, id, serves) =>
  expect(checkAccountValid(account, id)).toBe(serves),
)

// The savings account comes first in the list, so the result can't come from the order.
test('an active current account in dirhams goes before a savings account', () => {
  const savings = { accountNo: 'savings', productType: 'Savings', currency: 'AED', status: 'ACTIVE' }
  const current = { ...savings, accountNo: 'current', productType: 'Current' }
  expect(getCurrentAccountNumber([savings, current])).toBe('current')
  expect(getCurrentAccountNumber([{ ...current, status: 'DORMANT' }, savings])).toBe('savings')
  expect(getCurrentAccountNumber([{ ...current, currency: 'USD' }])).toBe('')
})

// Empty sections stay in the result, which keeps "Trade" third.
test('price plans of an unknown category are left out', () => {
  const sections = groupPricePlanCategory({ pricePlans: [{ category: 'Trade' }, { category: 'Options' }] })
  expect(sections.map(({ data }) => data.length)).toEqual([0, 0, 1])
})

test.each([
  ['buy', 'bank', 'AED', undefined],
  ['sell', 'held', 'XAU', 'AC-TRN'],
  ['withdraw', 'bank', 'XAU', 'AC-TRN'],
] as const)('the request for the rate to %s has the account "%s" in %s', (type, ...expected) => {
  // Different identifiers show which account is sent: a sale sends the metal account, a withdrawal
  // the bank account.
  const investmentAccount = { identifier: 'held', currency: 'XAU', available: 1 }
  const query = rateQueryOf({ id: 'gold', type, investmentAccount }, { accountNumber: 'bank', currency: 'AED' })
  expect([query.accountNumber, query.accountCurrency, query.conversionType]).toEqual(expected)
})
