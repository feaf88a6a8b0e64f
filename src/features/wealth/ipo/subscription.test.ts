import { checkIpoInvestmentAmount, subscriptionOf } from './subscription'
import './texts'

test.each<[string, string | number, number, number, RegExp]>([
  ['950', 900, 100, 0, /enough funds/],
  ['5000', '4000', 100, 1, /more than we can finance/],
  ['', 4000, 100, 0, /minimum is AED\s1,000\./],
  ['900', 4000, 100, 1, /We finance AED\s1,000 or more/],
  ['1050', 4000, 100, 0, /multiple of AED\s100\./],
  ['1100', 4000, 100, 0, /^$/],
  ['9000000', '', 100, 0, /^$/],
  ['1050', 4000, 0, 0, /^$/],
])('%p of at most %p, in steps of %p, as amount type %p', (amount, most, multiple, type, objection) => {
  expect(checkIpoInvestmentAmount(amount, most, 1000, multiple, type)).toMatch(objection)
})

test('a financed amount that was typed before leverage was given up is not sent', () => {
  const tranche = { category: 1, minAmount: 5000, multiple: 1000 }
  const chosen = { nin: '1', tranche, contributionAmount: 5000, leverageAmount: 9000, account: { accountNumber: '2' } }
  expect(subscriptionOf({ ...chosen, isLeverage: false })?.leverageAmount).toBe(0)
})
