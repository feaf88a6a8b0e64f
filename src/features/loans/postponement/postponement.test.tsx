import { screen } from '@testing-library/react-native'
import { ROUTE_LOANS_POSTPONEMENT_APPLY } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import PostponementApply from './screens/PostponementApply'
import PostponementVerification from './screens/PostponementVerification'
import { getPostponementEligibility } from './state'

test('a postponement without a fee from the bank has the default fee', async () => {
  const screens = { [ROUTE_LOANS_POSTPONEMENT_APPLY]: PostponementApply }
  const { happens } = renderScreen(PostponementVerification, { screens })
  await happens(getPostponementEligibility.success({ status: 'success', data: { newDueDate: '2027-02-01' } }))
  expect(screen.getByText(/105\.00/)).toBeTruthy()
})
