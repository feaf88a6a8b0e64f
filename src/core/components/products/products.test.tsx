import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import '@/core/i18n/coreTexts'
import { GestureRoot } from '@/core/platform/gestures'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { MarketingBanner } from './MarketingBanner'
import { Product } from './Product'
import { AccountDetail, TransactionDetail } from './ProductDetails'
import { ProductsIHave, ProductsIOwe } from './ProductSummaries'
import { ProductType } from './productTypes'

const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => (
      <GestureRoot>
        <ThemeProvider theme={segmentThemes.CONV}>{children}</ThemeProvider>
      </GestureRoot>
    ),
  })

test('a product shows nothing for missing fields', () => {
  show(<Product name="Savings" />)
  expect(screen.getAllByText(/./).length).toBe(1)

  screen.rerender(<Product name="Savings" currency="AED" amount="" />)
  expect(screen.queryByText('AED')).toBeNull()
  screen.rerender(<Product name="Savings" currency="AED" amount="" showAmountAlways />)
  expect(screen.getByText('AED')).toBeTruthy()
})

test.each([
  ['AED', '1234.567', '1,234.57'],
  ['KWD', '1234.567', '1,234.567'],
  ['JPY', '1234', '1,234'],
])('a balance has the decimals of its currency: %s', (currency, amount, shown) => {
  show(<Product name="Savings" currency={currency} amount={amount} />)
  expect(screen.getByText(shown)).toBeTruthy()
})

test('a credit card shows the number of supplementary cards, and its minimum due with the date', () => {
  const card = { name: 'Platinum', currency: 'AED', dueDate: '2099-12-05' }
  show(<Product {...card} noOfCards={3} minDueAmount={250} variant="StackedTextHeaded" />)
  expect(screen.getByText('3 supplementary cards')).toBeTruthy()
  expect(screen.getByTestId('minimumPaymentDue')).toHaveTextContent('Minimum due is AED 250.00 on 05/12/2099')

  screen.rerender(<Product {...card} dueDate="" minDueAmount={250} />)
  expect(screen.getByTestId('minimumPaymentDue')).toHaveTextContent('Minimum due is AED 250.00')

  screen.rerender(<Product {...card} noOfCards={0} minDueAmount="" />)
  expect(screen.queryByText(/^\+/)).toBeNull()
  expect(screen.queryByTestId('minimumPaymentDue')).toBeNull()
})

test('a row shows the identifier of a product only beside its currency', () => {
  show(<Product variant="LeftIconed" name="Savings" identifier="1012" />)
  expect(screen.queryByText('1012')).toBeNull()
  screen.rerender(<Product variant="LeftIconed" name="Savings" identifier="1012" currency="AED" />)
  expect(screen.getByText('1012')).toBeTruthy()
})

test('what the customer has: each kind under its title, certificates by their numbers', () => {
  const onSelect = jest.fn()
  const certificates = { certificateStartNum: 1001, certificateEndNum: 1050, currency: 'AED', presentValue: 5000 }
  const labels = { accountsLabel: 'Accounts', depositsLabel: 'Deposits', certificatesLabel: 'Certificates' }
  show(<ProductsIHave labels={labels} data={{ mml: [certificates] }} onSelect={onSelect} />)
  expect(screen.getByText('Deposits')).toBeTruthy()
  expect(screen.getByText('5,000.00')).toBeTruthy()
  fireEvent.press(screen.getByText('1001 - 1050'))
  expect(onSelect).toHaveBeenCalledWith(certificates, ProductType.VelmoraTavrinor)
})

test('what the customer owes: cards by their last digits, loans by their end', () => {
  const labels = { untilLabel: 'Until' }
  const data = {
    crd: [{ assetCode: 'Platinum', cardNo: '1234' }, { assetCode: 'Classic' }],
    lon: [{ assetCode: 'Car', loanClosureDate: '2026-03-05' }, { assetCode: 'Home' }],
  }
  show(<ProductsIOwe labels={labels} data={data} />)
  expect(screen.getByText('...1234')).toBeTruthy()
  expect(screen.getByText('Until March 5, 2026')).toBeTruthy()
  expect(screen.queryByText(/undefined|Invalid|^Until$|^\*+$/)).toBeNull()
})

test("an account's page reports the pressed action, and a press on its heading without one", () => {
  const onSelect = jest.fn()
  const actions = [{ actionLabel: 'Transfer' }, { actionLabel: 'Statement' }]
  show(<AccountDetail info={{ title: 'Savings' }} actions={actions} onSelect={onSelect} />)
  fireEvent.press(screen.getByText('Statement'))
  expect(onSelect).toHaveBeenLastCalledWith(actions[1])
  fireEvent.press(screen.getByText('Savings'))
  expect(onSelect).toHaveBeenLastCalledWith()
})

test("an account's history shows its first six transactions", () => {
  const transactions = Array.from({ length: 10 }, (_, index) => ({ description: `Shop ${index}`, amount: index }))
  show(<TransactionDetail transactions={transactions} />)
  expect(transactions.filter(({ description }) => screen.queryByText(description))).toEqual(transactions.slice(0, 6))
})

test('all offers appear once the code for their animation has loaded', async () => {
  jest.useFakeTimers()
  show(<MarketingBanner items={[{ title: 'Easy cash' }, { title: 'Balance transfer' }]} />)
  expect(screen.queryByText('Easy cash')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(screen.getByText('Easy cash')).toBeTruthy()
  expect(screen.getByText('Balance transfer', { includeHiddenElements: true })).toBeTruthy()
  jest.useRealTimers()
})
