import { screen } from '@testing-library/react-native'
import { ActionKeys } from '@/core/session/actionKeys'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { insuranceEligibility } from '../../shared/state'
import PolicyDetailsScreen from './PolicyDetailsScreen'

test.each([
  [[], 1],
  [[ActionKeys.INSURANCE_ONBOARDING_CI], 0],
])('with %j withheld, term life offers critical illness cover %i times', async (restrictedActions, count) => {
  const { happens } = renderScreen(PolicyDetailsScreen as never, {
    params: { productKey: 'TI' },
    given: [selectSession({ restrictedActions })],
  })
  await happens(insuranceEligibility.success({ isValid: true }))
  expect(screen.queryAllByText('Add critical illness cover')).toHaveLength(count)
})
