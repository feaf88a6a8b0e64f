import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Button } from '@/core/components'
import { ProductType } from '@/core/components/products/productTypes'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_DASH_UNCOLLECTED_CHARGES,
  ROUTE_PRODUCT_INFO_DETAIL_VIEW,
  ROUTE_PRODUCT_INFO_VIEW,
} from '@/core/navigation/routeNames'
import type { Screen } from '@/core/navigation/screens'
import { refetchers } from '@/core/state/defineRequest'
import { bankDay, bankToday, inDays, readDate } from '@/core/utils/dates'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import ProductInfoView from './page/screens/ProductInfoView'
import { UncollectedChargesTile } from './charges/components/UncollectedChargesTile'
import { accLoanDep } from './holdings/state'
import type { AccountsAnswer } from './holdings/types'
import AmortizationDetailScreen from './loans/screens/AmortizationDetailScreen'
import LoanRepaymentInquiryScreen from './loans/screens/LoanRepaymentInquiryScreen'
import NicknameEditScreen from './nickname/screens/NicknameEditScreen'
import type { TransactionsQuery } from './shared/types'
import {
  accountDetails,
  depositDetails,
  fetchTransactionsFailed,
  fetchTransactionsSuccessful,
  loanDetails,
  loanRepayment,
  loanRepaymentPlan,
  nickname,
  SetSelectedProductDetails,
  uncollectedCharges,
} from './state'
import { TransactionHistoryList } from './transactions/components/TransactionHistoryList'
import { earlierStart, usualPeriod } from './transactions/transactionQuery'

const routes = [ROUTE_PRODUCT_INFO_DETAIL_VIEW, ROUTE_DASH_UNCOLLECTED_CHARGES]

function editNickname(nickname: string, typed: string) {
  const productDetails = { nickname, depositAcctNo: '30123', accountNumber: '10123', currency: 'AED' }
  const given = [SetSelectedProductDetails({ productType: ProductType.Deposit, productDetails })]
  const page = renderScreen(NicknameEditScreen, { given, routes })
  fireEvent.changeText(screen.getByLabelText('Nickname'), typed)
  fireEvent.press(screen.getByText('Save'))
  return {
    ...page,
    updates: page.sent.filter(({ type }) => type === 'ADD_UPDATE_REQUEST').map(({ payload }) => payload),
  }
}

test.each([
  ['', 'Rainy days', 'Rainy days'],
  ['Old', '', ''],
  ['', '', undefined],
  ['Old', 'No! Never', undefined],
  ['Old', 'بيتنا 12', 'بيتنا 12'],
])('a deposit called "%s" gets the name "%s": %j', (before, typed, nickName) => {
  const { updates } = editNickname(before, typed)
  expect(updates).toEqual(nickName === undefined ? [] : [{ nickName, accountNo: '30123', currency: 'AED' }])
})

test('a saved nickname shows everywhere at once; a failed one can be sent again', async () => {
  const { store, sent, happens } = editNickname('', 'Rainy days')
  // The home has listed the account before.
  await happens(accLoanDep.request())
  sent.length = 0
  await act(async () => void store.dispatch(nickname.failure({ errorCode: 'X' })))
  expect(screen.getByDisplayValue('Rainy days')).toBeTruthy()
  fireEvent.press(screen.getByText('Save'))
  await act(async () => void store.dispatch(nickname.success({ nickNameUpdated: true })))
  expect(screen.getByText(ROUTE_PRODUCT_INFO_DETAIL_VIEW)).toBeTruthy()
  expect(store.getState().products.productDetails.selectedItem?.productDetails).toMatchObject({
    nickname: 'Rainy days',
  })
  expect(sent.some(({ type }) => type === 'PRODUCT_SUMMARY_ACC_LOAN_DEP_REQUEST')).toBe(true)
})

test('a new nickname survives the refetch after a payment', async () => {
  const productDetails = { accountNo: '10123', nickname: 'Old' }
  const { happens } = renderScreen(ProductInfoView, { params: { productType: ProductType.Account, productDetails } })
  await happens(accountDetails.success({ accountNumber: '10123' }))
  await happens(SetSelectedProductDetails({ productDetails: { accountNumber: '10123', nickname: 'Household' } }))
  await act(async () => refetchers.get(accountDetails.request.type)?.forEach((refetch) => refetch()))
  await happens(accountDetails.success({ accountNumber: '10123' }))
  expect(screen.getByText('Household')).toBeTruthy()
})

test.each([
  ['lacks it', { acc: [{ accountNo: '10999' }] }, true],
  ['has it among the inactive ones', { acc: [], inactiveAcc: [{ accountNo: '10123' }] }, false],
  ['has no accounts section', { dep: [] }, false],
])('an account whose details are refused has ended if the bank’s list %s: %#', async (_, products, hasEnded) => {
  const productDetails = { accountNo: '10123', nickname: 'Household' }
  const { happens } = renderScreen(ProductInfoView, { params: { productType: ProductType.Account, productDetails } })
  await happens(accountDetails.failure({ errorCode: 'X' }))
  await happens(accLoanDep.success({ products } as AccountsAnswer))
  expect(Boolean(screen.queryByText('You no longer have this product'))).toBe(hasEnded)
})

test('an account that has become active since the list was loaded can send money', async () => {
  const productDetails = { accountNo: '10123', status: 'DORMANT' }
  const { happens } = renderScreen(ProductInfoView, { params: { productType: ProductType.Account, productDetails } })
  await happens(accountDetails.success({ accountNumber: '10123', status: 'ACTIVE' }))
  expect(screen.getByRole('button', { name: 'Send money' })).toBeEnabled()
})

const charges = {
  receivableAmount: 12.5,
  dueTrackDetailsList: [{ productCode: 'Fee', amount: 12.5 }],
}

test('uncollected charges are shown, and can be refetched after a failure', async () => {
  const Page = ({ navigation }: Pick<Parameters<typeof UncollectedChargesTile>[0], 'navigation'>) => (
    <UncollectedChargesTile
      navigation={navigation}
      product={{ accountNumber: '10123', branch: 'Al Safa', currency: 'AED' }}
    />
  )
  const { store, sent } = renderScreen(Page, { routes })
  const requests = () => sent.filter(({ type }) => type === 'FETCH_ACCOUNT_UNCOLLECTED_CHARGE_REQUEST')
  expect(requests()).toEqual([expect.objectContaining({ payload: { accountNumber: '10123', branch: 'Al Safa' } })])

  await act(async () => void store.dispatch(uncollectedCharges.failure({ errorCode: 'X' })))
  fireEvent.press(screen.getByText('We couldn’t load the uncollected charges'))
  expect(screen.queryByText('We couldn’t load the uncollected charges')).toBeNull()
  expect(requests()).toHaveLength(2)

  await act(async () => void store.dispatch(uncollectedCharges.success(charges)))
  fireEvent.press(screen.getByText('Uncollected charges'))
  expect(screen.getByText(ROUTE_DASH_UNCOLLECTED_CHARGES)).toBeTruthy()
})

test('an account without uncollected charges shows nothing about them', async () => {
  const { store } = renderScreen(UncollectedChargesTile, { routes })
  await act(async () => void store.dispatch(uncollectedCharges.success({ receivableAmount: 0 })))
  expect(screen.queryByText('Uncollected charges')).toBeNull()
})

const Transactions = () => (
  <TransactionHistoryList
    productType={ProductType.Account}
    productDetails={{ accountNumber: '10123', currency: 'AED' }}
  />
)
const today = bankToday()
const entry = (description: string, amount: number, tranType: string) => ({
  transactionId: description,
  tranDate: today,
  description,
  amount,
  tranType,
})

test('transactions are grouped by day with their sign, and the search filters them', async () => {
  const { happens } = renderScreen(Transactions)
  const entries = [entry('Salary', 18500, 'C'), entry('Karak Stop', 12.5, 'D')]
  await happens(fetchTransactionsSuccessful({ transactions: entries }))
  expect(screen.getByText('Today')).toBeTruthy()
  expect(screen.getByText('+AED\u00a018,500.00')).toBeTruthy()
  expect(screen.getByText('-AED\u00a012.50')).toBeTruthy()

  fireEvent.changeText(screen.getByLabelText('Search by name or amount'), 'karak')
  expect(screen.queryByText('Salary')).toBeNull()
  expect(screen.getByText('Karak Stop')).toBeTruthy()
})

const page = (name: string, count: number) => Array.from({ length: count }, (_, at) => entry(`${name} ${at}`, 5, 'D'))

test('a search with too few results loads larger pages automatically, and then only the earlier days', async () => {
  const { happens, sent } = renderScreen(Transactions)
  const requests = () =>
    sent.filter(({ type }) => type === 'FETCH_TRANSACTIONS_REQUEST').map(({ payload }) => payload as TransactionsQuery)
  const { from, to } = usualPeriod(today)
  await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', 50) }))
  expect(requests()).toHaveLength(1)
  fireEvent.changeText(screen.getByLabelText('Search by name or amount'), 'bakery')
  await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', 250) }))
  await happens(fetchTransactionsSuccessful({ transactions: page('Baker', 3) }))
  fireEvent.press(screen.getByText(/^Search from /))
  const earlier = earlierStart(from, undefined)
  expect(requests().map((one) => [one.fromDate, one.toDate, one.pageNumber, one.pageSize])).toEqual([
    [from, to, 1, 50],
    [from, to, 1, 250],
    [from, to, 2, 250],
    [earlier, bankDay(readDate(from).subtract(1, 'day')), 1, 250],
  ])
  const bakery = { ...entry('Bakery', 5, 'D'), tranDate: earlier }
  await happens(fetchTransactionsSuccessful({ transactions: [bakery] }))
  expect(screen.getByText('Bakery')).toBeTruthy()
  fireEvent.changeText(screen.getByLabelText('Search by name or amount'), 'baker')
  expect(screen.getByText('Baker 2')).toBeTruthy()
})

test('a filter with too few results loads larger pages, too', async () => {
  const filters = [{ key: 'epp', text: 'In instalments', filterByField: 'isEpp', filterByValue: true }]
  const { happens, sent } = renderScreen(() => (
    <TransactionHistoryList productType={ProductType.CreditCard} productDetails={{}} filters={filters} />
  ))
  await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', 50) }))
  fireEvent.press(screen.getByText('In instalments'))
  expect(sent.findLast(({ type }) => type === 'FETCH_TRANSACTIONS_REQUEST')?.payload).toMatchObject({ pageSize: 250 })
})

const RenewedByPayments = () => {
  const [payments, setPayments] = useState(0)
  return (
    <>
      <Button onPress={() => setPayments(payments + 1)}>Pay</Button>
      <TransactionHistoryList productType={ProductType.Account} productDetails={{}} refreshList={payments} />
    </>
  )
}

test('a refresh replaces the list only once as many transactions have been refetched', async () => {
  const { happens } = renderScreen(RenewedByPayments)
  await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', 50) }))
  fireEvent.changeText(screen.getByLabelText('Search by name or amount'), 'bakery')
  await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', 250) }))
  await happens(fetchTransactionsSuccessful({ transactions: [entry('Bakery', 5, 'D')] }))
  fireEvent.changeText(screen.getByLabelText('Search by name or amount'), '')
  fireEvent.press(screen.getByText('Pay'))
  await happens(fetchTransactionsSuccessful({ transactions: [entry('Lunch', 5, 'D'), ...page('Taxi', 249)] }))
  expect(screen.getByText('Taxi 1')).toBeTruthy()
  expect(screen.queryByText('Lunch')).toBeNull()
  await happens(fetchTransactionsSuccessful({ transactions: [entry('Taxi 249', 5, 'D'), entry('Bakery', 5, 'D')] }))
  expect(screen.getByText('Lunch')).toBeTruthy()
})

test('a repeated page ends the list', async () => {
  const { happens, sent } = renderScreen(Transactions)
  fireEvent.changeText(screen.getByLabelText('Search by name or amount'), 'bakery')
  for (const count of [50, 250, 250, 250])
    await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', count) }))
  expect(sent.filter(({ type }) => type === 'FETCH_TRANSACTIONS_REQUEST')).toHaveLength(3)
  expect(screen.getByText(/matches your search$/)).toBeTruthy()
})

test('loaded transactions stay when a further page fails, which is retried only on a press', async () => {
  const { happens, sent } = renderScreen(Transactions)
  const pages = () =>
    sent
      .filter(({ type }) => type === 'FETCH_TRANSACTIONS_REQUEST')
      .map(({ payload }) => (payload as { pageNumber: number }).pageNumber)
  await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', 50) }))
  fireEvent.changeText(screen.getByLabelText('Search by name or amount'), 'taxi 4')
  await happens(fetchTransactionsFailed({ reportedType: 'GLOBAL_NETWORK_ERROR' }))
  expect(screen.getByText('Taxi 4')).toBeTruthy()
  expect(pages()).toEqual([1, 1])
  fireEvent.press(screen.getByText('We couldn’t load any more transactions'))
  expect(pages()).toEqual([1, 1, 1])
  expect(screen.queryByText('We couldn’t load any more transactions')).toBeNull()
})

test('a failed load of earlier days is still shown when the search changes, and a press retries it', async () => {
  const { happens, sent } = renderScreen(Transactions)
  await happens(fetchTransactionsSuccessful({ transactions: [entry('Rent', 5, 'D')] }))
  const search = screen.getByLabelText('Search by name or amount')
  fireEvent.changeText(search, 'rent 2025')
  fireEvent.press(screen.getByText(/^Search from /))
  await happens(fetchTransactionsFailed({ reportedType: 'GLOBAL_NETWORK_ERROR' }))
  fireEvent.changeText(search, 'rent')
  expect(screen.getByText('Rent')).toBeTruthy()
  fireEvent.press(screen.getByText('We couldn’t load any more transactions'))
  const [first, repeated] = sent.filter(({ type }) => type === 'FETCH_TRANSACTIONS_REQUEST').slice(1)
  expect(repeated!.payload).toEqual(first!.payload)
  await happens(
    fetchTransactionsSuccessful({ transactions: [{ ...entry('Old rent', 5, 'D'), tranDate: inDays(-200) }] }),
  )
  expect(screen.getByText('Old rent')).toBeTruthy()
  expect(screen.getByText('Rent')).toBeTruthy()
})

test.each([3, 0])(
  'a failed refresh of %i transactions says that the newest are missing, and a press fetches them',
  async (count) => {
    const { happens } = renderScreen(RenewedByPayments)
    await happens(fetchTransactionsSuccessful({ transactions: page('Taxi', count) }))
    fireEvent.press(screen.getByText('Pay'))
    await happens(fetchTransactionsFailed({ reportedType: 'GLOBAL_NETWORK_ERROR' }))
    expect(screen.queryAllByText(/^Taxi/)).toHaveLength(count)
    fireEvent.press(screen.getByText('We couldn’t load your latest transactions'))
    await happens(fetchTransactionsSuccessful({ transactions: [entry('Lunch', 5, 'D'), ...page('Taxi', count)] }))
    expect(screen.getByText('Lunch')).toBeTruthy()
    expect(screen.queryByText('We couldn’t load your latest transactions')).toBeNull()
  },
)

test('transactions that failed to load can be refetched; an empty period shows its dates and offers earlier days', async () => {
  const { happens, sent } = renderScreen(Transactions)
  await happens(fetchTransactionsFailed({ errorCode: 'X' }))
  fireEvent.press(screen.getByText('We couldn’t load your transactions'))
  await happens(fetchTransactionsSuccessful({ transactions: [] }))
  expect(screen.getByText(/^No transactions from /)).toBeTruthy()
  fireEvent.press(screen.getByText(/^Search from /))
  const requests = sent.filter(({ type }) => type === 'FETCH_TRANSACTIONS_REQUEST')
  expect(requests.at(-1)?.payload).toMatchObject({ fromDate: earlierStart(usualPeriod(bankToday()).from, undefined) })
})

test('an account keeps its transactions and stays selected while another account’s page covers it', async () => {
  const ofAccount = (accountNo: string) => ({
    productType: ProductType.Account,
    productDetails: { accountNo } as object,
  })
  const screens = { [ROUTE_PRODUCT_INFO_VIEW]: ProductInfoView as Screen }
  const { happens, store } = renderScreen(ProductInfoView, { params: ofAccount('10123'), screens })
  const open = async (accountNumber: string, description: string) => {
    await happens(accountDetails.success({ accountNumber, currency: 'AED' }))
    await happens(fetchTransactionsSuccessful({ transactions: [entry(description, 5, 'D')] }))
    expect(screen.getByText(description)).toBeTruthy()
  }
  await open('10123', 'Bakery')
  await act(async () => navigate(ROUTE_PRODUCT_INFO_VIEW, ofAccount('10456')))
  await open('10456', 'Taxi')
  await act(async () => goBackToPreviousRoute())
  expect(screen.getByText('Bakery')).toBeTruthy()
  expect(screen.queryByText('Taxi')).toBeNull()
  expect(store.getState().products.productDetails.selectedItem).toMatchObject({ identifier: '10123' })
})

test('an account shows the list’s data while its details load; without the details only the actions are missing', async () => {
  const productDetails = { accountNo: '10123', branch: 'Al Safa', currency: 'AED', availableBalance: 100 }
  const { happens, sent } = renderScreen(ProductInfoView, {
    params: { productType: ProductType.Account, productDetails },
  })
  const balance = () => screen.getByTestId('value')
  const requests = (type: string) => sent.filter((action) => action.type === type).length
  expect(balance()).toHaveTextContent('AED100.00')
  expect([requests(accountDetails.request.type), requests('FETCH_TRANSACTIONS_REQUEST')]).toEqual([1, 1])

  await happens(accountDetails.failure({ errorCode: 'X' }))
  await happens(fetchTransactionsSuccessful({ transactions: [entry('Bakery', 5, 'D')] }))
  expect(screen.getByText('Bakery')).toBeTruthy()
  fireEvent.press(screen.getByText('We couldn’t load the details'))
  await happens(accountDetails.success({ accountNumber: '10123', currency: 'AED', availableBalance: 95 }))
  expect(balance()).toHaveTextContent('AED95.00')
  expect(requests('FETCH_TRANSACTIONS_REQUEST')).toBe(1)

  // A payment refetches the details and has added a transaction.
  await act(async () => refetchers.get(accountDetails.request.type)?.forEach((refetch) => refetch()))
  await happens(accountDetails.success({ accountNumber: '10123', currency: 'AED', availableBalance: 45 }))
  expect(balance()).toHaveTextContent('AED45.00')
  expect(requests('FETCH_TRANSACTIONS_REQUEST')).toBe(2)
})

test('a deposit’s page keeps the balance from the list if the details lack it', async () => {
  const productDetails = { accountNo: '30123', currency: 'AED', availableBalance: 9000 }
  const { happens } = renderScreen(ProductInfoView, { params: { productType: ProductType.Deposit, productDetails } })
  await happens(depositDetails.success({ depositAcctNo: '30123' }))
  expect(screen.getByTestId('value')).toHaveTextContent('AED9,000.00')
  await act(async () => refetchers.get(depositDetails.request.type)?.forEach((refetch) => refetch()))
  await happens(depositDetails.success({ availableBalance: 8000 } as object))
  expect(screen.getByTestId('value')).toHaveTextContent('AED8,000.00')
})

test('a loan’s rate comes with its transactions', async () => {
  const params = { productType: ProductType.Loan, productDetails: { loanAccNo: '20123' } }
  const { happens } = renderScreen(ProductInfoView, { params })
  await happens(loanDetails.success({ loanAccNo: '20123', loanCurrency: 'AED' }))
  await happens(fetchTransactionsSuccessful({ transactions: [], interestRate: 4.5 }))
  fireEvent.press(screen.getByText('Details'))
  expect(screen.getByText('4.5%')).toBeTruthy()
})

test.each([
  ['2025-06-30', '2025-06-30'],
  ['2090-01-01', today],
  [undefined, today],
])('a loan that closes on %s was repaid until %s', async (loanClosureDate, toDate) => {
  const productDetails = { loanAccNo: '20123', bookDate: '2024-01-31', loanClosureDate }
  const given = [SetSelectedProductDetails({ productType: ProductType.Loan, productDetails })]
  const { store, sent } = renderScreen(LoanRepaymentInquiryScreen, { given })
  const request = sent.find(({ type }) => type === 'LOAN_REPAYMENT_REQUEST')
  expect(request?.payload).toMatchObject({ accountNumber: '20123', fromDate: '2024-01-31', toDate })
  const transactions = ['2024-02-29', '2023-12-31', `${toDate}T18:40:00`].map((transactionDate) => ({
    transactionDate,
    summedAmount: '3484',
  }))
  await act(async () => void store.dispatch(loanRepayment.success({ transactions })))
  expect(screen.getByText('29/02/2024')).toBeTruthy()
  expect(screen.getAllByText('AED\u00a03,484.00')).toHaveLength(2)
  expect(screen.queryByText('31/12/2023')).toBeNull()
})

test.each([
  [{ schedule: [] }, 'No instalments are left to pay'],
  [{ remainingInstallments: '39' }, 'We couldn’t load this'],
])('the repayment plan %j says "%s"', async (plan, text) => {
  const { happens } = renderScreen(AmortizationDetailScreen, { params: { productDetails: { loanAccNo: '20123' } } })
  await happens(loanRepaymentPlan.success(plan))
  expect(screen.getByText(text)).toBeTruthy()
})
