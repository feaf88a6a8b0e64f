import { requestsIn, usableAccounts } from './state'

/** Without a status, which the bank may leave out. */
const account = (accountNumber: string, currency = 'AED', status?: string) => ({ accountNumber, currency, status })
const accounts = [account('dollars', 'USD'), account('dormant', 'AED', 'DORMANT'), account('first'), account('second')]

test.each([
  [0, 'first'],
  [1, 'first'],
  [3, 'second'],
  [9, 'first'],
])('when the bank suggests account %i, cash comes from the %s usable one', (suggested, chosen) => {
  const usable = usableAccounts({ source: { accounts, suggestedAccount: accounts[suggested] } })
  expect(usable.accounts).toEqual(accounts.slice(2))
  expect(usable.suggestedAccount?.accountNumber).toBe(chosen)
})

test.each([
  ['a list', [{ remitNo: '1' }], 1],
  ['a field of a record', { total: 1, pendingRequests: [{ remitNo: '1' }] }, 1],
  ['nothing', undefined, 0],
  ['a record without any', {}, 0],
])('requests are found in %s', (_form, data, count) => expect(requestsIn(data)).toHaveLength(count))
