import { act, fireEvent, screen } from '@testing-library/react-native'
import { ProductType } from '@/core/components/products/productTypes'
import * as names from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { fetchTransactionsSuccessful, selectDeposit, SetSelectedProductDetails } from '../state'
import screens from './OlderProductsStack'

test.each(Object.entries(screens))('%s opens without a product', (_, Screen) => {
  const { sent } = renderScreen(Screen)
  expect(screen.queryByText(/undefined|null|NaN/)).toBeNull()
  expect(sent.filter(({ type }) => type.endsWith('_REQUEST'))).toEqual([])
})

test('every action of an account leads to its information', () => {
  renderScreen(screens[names.ROUTE_DASH_ACCOUNT_DETAIL]!, { routes: [names.ROUTE_DASH_ACCOUNT_INFO] })
  fireEvent.press(screen.getByText('Send money'))
  expect(screen.getByText(names.ROUTE_DASH_ACCOUNT_INFO)).toBeTruthy()
})

test('a deposit shows its amount in dirhams and its maturity date', () => {
  const deposit = { currency: 'AED', availableBalance: 111_000, maturityDate: Date.UTC(2027, 8, 22, 12) }
  renderScreen(screens[names.ROUTE_DASH_DEPOSIT_DETAIL]!, { given: [selectDeposit(deposit)] })
  expect(screen.getByText('AED\u00a0111,000.00')).toBeTruthy()
  expect(screen.getByText('22/09/2027')).toBeTruthy()
})

test('an account’s transactions have a sign for incoming and outgoing money', () => {
  const productDetails = { accountNumber: '10123' }
  const given = [SetSelectedProductDetails({ productType: ProductType.Account, productDetails })]
  const { store } = renderScreen(screens[names.ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL]!, { given })
  const transactions = [
    { tranType: 'C', amount: 18500, description: 'Salary' },
    { tranType: 'D', amount: 45, description: 'Taxi' },
  ]
  act(() => void store.dispatch(fetchTransactionsSuccessful({ transactions })))
  expect(screen.getByText('+ 18,500')).toBeTruthy()
  expect(screen.getByText('- 45')).toBeTruthy()
})
