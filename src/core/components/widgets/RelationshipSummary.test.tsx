import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { RelationshipSummary } from './RelationshipSummary'

const labels = {
  iHaveLabel: 'I have',
  iOweLabel: 'I owe',
  have: { accountsLabel: 'Accounts' },
  owe: { loansLabel: 'Loans', untilLabel: 'Until' },
}
const loan = { assetCode: 'Car loan', currency: 'AED', totalOutstanding: 900.5, loanClosureDate: '2030-04-01' }
const onSelect = jest.fn()

test('each figure opens its products, and choosing one closes the sheet, which keeps its height', () => {
  renderScreen(() => (
    <RelationshipSummary
      labels={labels}
      onSelect={onSelect}
      data={{
        have: { isLoading: false, data: null },
        owe: { data: { snapshot: { owe: { amount: 900.5, currency: 'AED' } }, products: { lon: [loan] } } },
      }}
    />
  ))
  fireEvent.press(screen.getByText('I owe'))
  screen.getByText('Until April 1, 2030')
  // Tests have large text, with which the sheet opens in full height.
  fireEvent.press(screen.getByRole('button', { expanded: true }))
  fireEvent.press(screen.getByText('Car loan'))
  expect(onSelect).toHaveBeenCalledWith(loan, 'Loans', 'owe')
  expect(screen.queryByText('Car loan')).toBeNull()
  fireEvent.press(screen.getByText('I owe'))
  screen.getByRole('button', { expanded: false })
})
