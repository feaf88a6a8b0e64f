import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_INVESTMENT_GOLD_SILVER_REVIEW } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import CommonTransferFlow from './CommonTransferFlow'
import GoldSilverReviewScreen from './GoldSilverReviewScreen'

test('all of a gold account can be sold, with its thousandths of an ounce', async () => {
  const params = {
    investmentProductDetails: {
      id: 'gold',
      type: 'sell',
      investmentAccount: { identifier: '30', currency: 'XAU', available: 8.125 },
    },
    selectedAccount: { accountNumber: '10', currency: 'AED', availableBalance: 9000, liveRate: 9600 },
  }
  renderScreen(CommonTransferFlow, {
    params,
    screens: { [ROUTE_INVESTMENT_GOLD_SILVER_REVIEW]: GoldSilverReviewScreen },
  })
  fireEvent.press(screen.getByText('8.125'))
  fireEvent.press(screen.getByText('Continue'))
  expect(await screen.findByText(/^Sell XAU\s8\.125$/)).toBeTruthy()
})
