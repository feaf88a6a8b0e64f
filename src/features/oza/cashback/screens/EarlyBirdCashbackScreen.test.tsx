import { fireEvent, screen } from '@testing-library/react-native'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { allOfferDetails } from '@/features/oza/offersDashboard/state'
import { EarlyBirdCashbackCard } from '../components/EarlyBirdCashbackCard'
import { cashbackDetails, eligibility } from '../state'
import EarlyBirdCashbackScreen from './EarlyBirdCashbackScreen'

const earned = { cashbackType: 'DEBIT_CARD', cashbackAmount: 50, totalSpent: 100, eligibilityAmount: 100 }

test.each([
  [{}, true],
  [{ isEligible: false }, false],
])('the home page offers the cashback if the bank returns %j: %s', (answer, isOffered) => {
  renderScreen(EarlyBirdCashbackCard as never, {
    given: [selectSession({ restrictedActions: [] }), eligibility.success(answer), cashbackDetails.success([earned])],
  })
  expect(Boolean(screen.queryByText('Earn up to AED 50 cashback'))).toBe(isOffered)
})

test('the home page fetches the cashback on each focus, and on pull-to-refresh', async () => {
  const { happens, sent } = renderScreen(EarlyBirdCashbackCard as never, {
    given: [selectSession({ restrictedActions: [] }), eligibility.success({}), cashbackDetails.success([earned])],
  })
  await happens(allOfferDetails.success([]))
  await happens(cashbackDetails.success([{ ...earned, totalSpent: 50 }]))
  expect(screen.getByText('AED 0 of 50 earned')).toBeTruthy()
  await happens(allOfferDetails.success([]))
  expect(sent.filter(({ type }) => type === cashbackDetails.request.type)).toHaveLength(2)
})

test('a failure to load the details is shown, and never as nothing earned', async () => {
  const { happens } = renderScreen(EarlyBirdCashbackScreen, { given: [selectSession({ restrictedActions: [] })] })
  await happens(cashbackDetails.failure({ errorCode: 'X' }))
  expect(screen.queryByText(/cashback earned$/)).toBeNull()

  fireEvent.press(screen.getByText('Try again'))
  await happens(cashbackDetails.success([earned]))
  expect(screen.getByText('AED 50 cashback earned')).toBeTruthy()
  // The bank has sent no date.
  expect(screen.queryByText(/We pay it after/)).toBeNull()
})
