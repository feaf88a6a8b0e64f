import { screen } from '@testing-library/react-native'
import { ROUTE_LOANS_POSTPONEMENT_APPLY } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import PostponementApply from './screens/PostponementApply'
import PostponementVerification from './screens/PostponementVerification'
import { getPostponementEligibility } from './state'

test.each([
  ['ELIGIBLE', 'shows the default fee', /105\.00/],
  ['FAILED', 'can be repeated', 'Try again'],
])('a check that ends with %s and without data %s', async (status, _, text) => {
  const screens = { [ROUTE_LOANS_POSTPONEMENT_APPLY]: PostponementApply }
  const { happens } = renderScreen(PostponementVerification, { screens })
  await happens(getPostponementEligibility.success({ status }))
  expect(screen.getByText(text)).toBeTruthy()
})
