import { screen } from '@testing-library/react-native'
import { ActionKeys } from '@/core/session/actionKeys'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { secureEligibility } from '../../securedLoan/state'
import { WealthServices } from './WealthServices'

test.each([
  [{ isValid: true }, 1],
  [{ isValid: false }, 0],
])('without the key for investment accounts, those with %j still find the secured loan', async (eligibility, found) => {
  const given = [selectSession({ restrictedActions: [ActionKeys.INVESTMENT_ON_BOARDING_VIEW] })]
  const { happens } = renderScreen(WealthServices, { given })
  await happens(secureEligibility.success(eligibility))
  expect(screen.queryAllByText('Secured loan facility')).toHaveLength(found)
  expect(screen.queryByText('Client classification')).toBeNull()
})
