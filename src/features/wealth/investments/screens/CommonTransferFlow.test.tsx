/*
 * Renders the amount screen with route parameters and checks two things that rounding or old data
 * could spoil: the balance follows a newer account list, and a full gold holding reaches the
 * review unrounded.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_INVESTMENT_GOLD_SILVER_REVIEW } from '@/core/navigation/routeNames'
import { lastSentAt } from '@/core/state/defineRequest'
import { validatedSession } from '@/core/state/globalActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { sourceAccounts } from '../state'
import CommonTransferFlow from './CommonTransferFlow'
import GoldSilverReviewScreen from './GoldSilverReviewScreen'

test('money that has arrived on the account since the first step can be spent', async () => {
  // This is the account as the first step saw it, with 100 dirhams.
  const account = { accountNumber: '10', currency: 'AED', availableBalance: 100, liveRate: 9600 }
  const params = {
    investmentProductDetails: { id: 'gold', type: 'buy', investmentAccount: { identifier: '30', currency: 'XAU' } },
    selectedAccount: account,
  }
  // Dates the last request five minutes back, so that the stored accounts count as stale and the
  // screen asks for them again.
  lastSentAt.set(sourceAccounts.request.type, Date.now() - 5 * 60_000)
  const { happens, sent } = renderScreen(CommonTransferFlow, { params, given: [validatedSession()] })
  expect(screen.getByText(/holds AED\s100\.00/)).toBeTruthy()
  // The answer has the same account number but 9,000 dirhams, and must win over the balance in the
  // parameters.
  await happens(sourceAccounts.success({ source: { accounts: [{ ...account, availableBalance: 9000 }] } }))
  expect(sent).toContainEqual(expect.objectContaining(sourceAccounts.request('gold')))
  expect(screen.getByText(/holds AED\s9,000\.00/)).toBeTruthy()
})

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
  // The full holding is itself a suggestion, so pressing it fills in the amount.
  fireEvent.press(screen.getByText('8.125'))
  fireEvent.press(screen.getByText('Continue'))
  // Two decimals would not match here. The query waits, because the review appears only after the
  // form has been submitted.
  expect(await screen.findByText(/^Sell XAU\s8\.125$/)).toBeTruthy()
})
