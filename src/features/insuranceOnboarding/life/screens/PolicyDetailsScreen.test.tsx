import { fireEvent, screen } from '@testing-library/react-native'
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

test.each([
  [1, 8, 1, '8'],
  [30, 40, 0, '10'],
])('critical illness cover for %i to %i years is offered %i times, for a term of %s', async (min, max, count, term) => {
  const { happens } = renderScreen(PolicyDetailsScreen as never, {
    params: { productKey: 'TI' },
    given: [selectSession({ restrictedActions: [] })],
  })
  const premiums = { monthlyPremium: 50, yearlyPremium: 550 }
  const product = { key: 'CI', defaultPolicyTerm: min, minPolicyTerm: min, maxPolicyTerm: max, ...premiums } as const
  await happens(insuranceEligibility.success({ products: [product] }))
  const offers = screen.queryAllByText('Add critical illness cover')
  expect(offers).toHaveLength(count)
  for (const offer of offers) fireEvent.press(offer)
  expect(screen.getByDisplayValue(term)).toBeTruthy()
})
