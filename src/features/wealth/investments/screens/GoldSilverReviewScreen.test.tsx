import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { fundTransfer, liveRate } from '../state'
import GoldSilverReviewScreen from './GoldSilverReviewScreen'

test('gold is bought at the current rate, and the amount is marked as indicative', async () => {
  const transaction = {
    id: 'gold',
    type: 'buy',
    investmentAccount: { identifier: '30', currency: 'XAU', available: 8 },
    selectedAccount: { accountNumber: '10', currency: 'AED', availableBalance: 9000, liveRate: 9700 },
    amount: '0.50',
    convertedAmount: 4850,
  }
  const { happens, sent } = renderScreen(GoldSilverReviewScreen as never, { params: { transaction } })
  expect(screen.getByText(/AED\s4,850\.00/)).toBeTruthy()
  await happens(liveRate.success({ exchangeRate: 9800 }))
  expect(screen.getByText(/AED\s4,900\.00/)).toBeTruthy()
  expect(screen.getByText(/^Indicative/)).toBeTruthy()
  fireEvent.press(screen.getByText(/^Buy XAU/))
  expect(sent.find(({ type }) => type === fundTransfer.request.type)).toMatchObject({
    payload: { amount: '0.500', convertedAmount: 4900 },
  })
})
