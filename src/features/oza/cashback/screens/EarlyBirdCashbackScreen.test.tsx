import { fireEvent, screen } from '@testing-library/react-native'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { cashbackDetails } from '../state'
import EarlyBirdCashbackScreen from './EarlyBirdCashbackScreen'

test('details that did not load are told, and never shown as nothing earned', async () => {
  const { happens } = renderScreen(EarlyBirdCashbackScreen, { given: [selectSession({ restrictedActions: [] })] })
  await happens(cashbackDetails.failure({ errorCode: 'X' }))
  expect(screen.queryByText(/cashback earned$/)).toBeNull()

  fireEvent.press(screen.getByText('Try again'))
  const earned = { cashbackType: 'DEBIT_CARD', cashbackAmount: 50, totalSpent: 100, eligibilityAmount: 100 }
  await happens(cashbackDetails.success([earned]))
  expect(screen.getByText('AED 50 cashback earned')).toBeTruthy()
})
