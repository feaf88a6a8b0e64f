import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { fetchCurrencyRate } from '../flow/state'
import { ChargeBearer } from '../shared/vocabulary'
import TransferReviewScreen from './screens/TransferReviewScreen'
import TransfersSelectAmountScreen from './screens/TransfersSelectAmountScreen'

const transferInfo = {
  type: 'INFT',
  financialTxnNumber: '1',
  source: { accountNumber: '101', currency: 'AED', availableBalance: 1000 },
  destination: { id: 'B1', fullName: 'Thomas Weber', currency: 'EUR' },
}

test('an amount in another currency can be sent if the bank returns no rate', async () => {
  const next = ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION
  const { happens } = renderScreen(TransfersSelectAmountScreen, { params: { transferInfo }, routes: [next] })
  await happens(fetchCurrencyRate.success({}))
  fireEvent.changeText(screen.getByLabelText(/Transfer amount/), '25')
  fireEvent.press(screen.getByText('Continue'))
  expect(await screen.findByText(next)).toBeTruthy()
})

test.each([
  [undefined, 5, 0],
  [100, 5, 1],
])('the review of a transfer that costs %s and %s has %s totals', (sourceAmount, charge, totals) => {
  const charges = { chargeBearer: ChargeBearer.SENDER, quote: { chargesByBearer: { [ChargeBearer.SENDER]: charge } } }
  const params = { transferInfo: { ...transferInfo, ...charges, amount: 25, currency: 'EUR', sourceAmount } }
  renderScreen(TransferReviewScreen, { params })
  expect(screen.getAllByText(/AED 5\.00/)).toHaveLength(1)
  expect(screen.queryAllByText('Total debit')).toHaveLength(totals)
})
