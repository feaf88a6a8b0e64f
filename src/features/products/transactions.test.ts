import { combineReducers } from '@/core/state/combineReducers'
import { ProductType } from '@/core/components/products/productTypes'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { settle, startStore } from '../../../scripts/jest/startStore'
import {
  accountDetails,
  clearTransactions,
  fetchTransactions,
  fetchTransactionsFailed,
  fetchTransactionsSuccessful,
  policyDetails,
  loanRepayment,
  productBranches,
  setTransactionFilter,
} from './state'

const productsReducer = combineReducers(productBranches)

jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))

const reduce = (...actions: { type: string }[]) =>
  actions.reduce<ReturnType<typeof productsReducer> | undefined>(productsReducer, undefined)!.transactions
    .transactionDetails

const epp = { key: 'epp', filterByField: 'isEpp', filterByValue: true }
const first = { transactions: [{ transactionId: '1' }, { transactionId: '2', isEpp: true }] }
const second = { transactions: [{ transactionId: '3', isEpp: true }, { transactionId: '4' }] }
const ids = (list: { transactionId?: string }[] | null) => list?.map(({ transactionId }) => transactionId).join('')

test.each([
  ['pages join the list', [fetchTransactionsSuccessful(second)], '1234'],
  ['a filter narrows what is shown', [setTransactionFilter(epp)], '2'],
  ['a filter narrows further pages too', [setTransactionFilter(epp), fetchTransactionsSuccessful(second)], '23'],
  [
    'a filter without a value shows everything again',
    [setTransactionFilter(epp), fetchTransactionsSuccessful(second), setTransactionFilter({ key: 'all' })],
    '1234',
  ],
  ['a page without entries adds nothing', [fetchTransactionsSuccessful({})], '12'],
  ['loading a further page hides nothing', [fetchTransactions({ productType: 'Current' })], '12'],
  ['a further page that fails removes nothing', [fetchTransactionsFailed({})], '12'],
  ['clearing drops the list', [clearTransactions()], undefined],
])('%s', (_, actions, shown) => {
  expect(ids(reduce(fetchTransactionsSuccessful(first), ...actions).transactions)).toBe(shown)
})

const start = () => startStore(combineReducers({ products: productsReducer })).store
const answer = (data: unknown) => jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data } } as never)
const lastRequest = () => jest.mocked(makeNetworkCall).mock.lastCall?.[0]

test.each([
  [
    'an account',
    fetchTransactions({ productType: ProductType.Account, accountNumber: '1', pageNumber: 2 }),
    '/products/account-transaction-statement',
  ],
  [
    'a metal account',
    fetchTransactions({ productType: 'Current', accountNumber: '1', pageNumber: 2 }),
    '/products/account-transaction-statement',
  ],
  [
    'a card',
    fetchTransactions({ productType: ProductType.CreditCard, cardNumber: 'a/1', pageNumber: 2 }),
    '/cards/transactions/a%2F1',
  ],
  ['a loan', fetchTransactions({ productType: ProductType.Loan, pageNumber: 2 }), '/products/loans/transactions'],
  ['a life policy', policyDetails.request({ type: 'LIFE_INSURANCE', policyId: '7' }), '/insurance/life/policies/7'],
  ['any other policy', policyDetails.request({ type: 'BOAT', policyId: '7' }), '/insurance/motor/policies/7'],
])('%s uses the endpoint of its type', (_, action, url) => {
  answer({})
  start().dispatch(action)
  expect(lastRequest()).toMatchObject({ url })
  expect(lastRequest()?.data ?? {}).not.toHaveProperty('productType')
})

test('a type without a statement fails, and later requests still work', async () => {
  const store = start()
  store.dispatch(fetchTransactions({ productType: ProductType.Deposit }))
  await settle()
  expect(store.getState().products.transactions.transactionDetails.error).toBeTruthy()
  answer(first)
  store.dispatch(fetchTransactions({ productType: ProductType.Account }))
  await settle()
  expect(ids(store.getState().products.transactions.transactionDetails.transactions)).toBe('12')
})

test('a loan’s transactions may have the field names of its repayments', async () => {
  const store = start()
  answer({ transactions: [{ transactionDate: '2026-03-02', summedAmount: '3484', currency: 'AED' }] })
  store.dispatch(fetchTransactions({ productType: ProductType.Loan }))
  await settle()
  expect(store.getState().products.transactions.transactionDetails.transactions).toMatchObject([
    { tranDate: '2026-03-02', tranType: 'C', amount: '3484' },
  ])
})

test('only the details of the last account are stored', async () => {
  const store = start()
  const waiting: ((number: string) => void)[] = []
  jest
    .mocked(makeNetworkCall)
    .mockImplementation(
      () =>
        new Promise((resolve) =>
          waiting.push((accountNumber) => resolve({ data: { data: { accountNumber } } } as never)),
        ),
    )
  store.dispatch(accountDetails.request('first'))
  store.dispatch(accountDetails.request('second'))
  waiting[1]?.('second')
  waiting[0]?.('first')
  await settle()
  expect(store.getState().products.account.accountDetails.response).toEqual({ accountNumber: 'second' })
})

test.each([
  [
    { transactions: [{ transactionDate: '2026-03-02' }, { transactionDate: '2026-01-05' }] },
    ['2026-01-05', '2026-03-02'],
  ],
  [{ total: 0 }, undefined],
])('repayments are stored oldest first, and a response without them is a failure', async (data, dates) => {
  answer(data)
  const store = start()
  store.dispatch(loanRepayment.request({ accountNumber: '', branch: '', loanType: '', fromDate: '', toDate: '' }))
  await settle()
  const { response, error } = store.getState().products.loan.loanRepayment
  expect(response?.transactions.map(({ transactionDate }) => transactionDate)).toEqual(dates)
  expect(Boolean(error)).toBe(!dates)
})
