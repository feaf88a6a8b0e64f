import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { liveRate, sourceAccounts } from '../state'
import InvestmentSelectAccountScreen from './InvestmentSelectAccountScreen'

test.each([
  ['USD', false],
  ['AED', true],
])('an account in %s waits for a rate to the dollar: %s', async (currency, waits) => {
  const investmentAccount = { identifier: '40', currency: 'USD', available: 0 }
  const { happens, sent } = renderScreen(InvestmentSelectAccountScreen as never, {
    params: { investmentProductDetails: { id: 'trading', type: 'deposit', investmentAccount } },
  })
  const account = { accountNumber: '10', accountType: 'CURRENT', currency, status: 'ACTIVE', availableBalance: 100 }
  await happens(sourceAccounts.success({ source: { accounts: [account] } } as never))
  expect(sent.some(({ type }) => type === liveRate.request.type)).toBe(waits)
  if (waits) expect(screen.getByText('Continue')).toBeDisabled()
  else expect(screen.getByText('Continue')).toBeEnabled()
})
