/*
 * Checks that onboarding and renewal, which share one questionnaire component, each ask for their
 * own set of questions, even if the store still holds the mode of another journey.
 */
import { act } from '@testing-library/react-native'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD, ROUTE_WEALTH_CPRA_RENEWAL, ROUTE_WEALTH_ONBOARDING_CPRA } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { API_FLAGS, cpra, setClient } from '../state'
import CpraQuestionnaireScreen from './CpraQuestionnaireScreen'
import CpraRenewalScreen from './CpraRenewalScreen'

// The store starts with the mode for adding an account, which neither page may use. Both pages are
// then opened in one session, so the second can't pass by reusing the first one's mode.
test('questions are fetched for their own journey, whichever ran last', async () => {
  const { sent } = renderScreen(() => null, {
    given: [setClient({ apiMode: API_FLAGS.ADD_ACCOUNT })],
    routes: [ROUTE_DASHBOARD],
    screens: {
      [ROUTE_WEALTH_ONBOARDING_CPRA]: CpraQuestionnaireScreen,
      [ROUTE_WEALTH_CPRA_RENEWAL]: CpraRenewalScreen,
    },
  })
  await act(async () => navigate(ROUTE_WEALTH_ONBOARDING_CPRA))
  await act(async () => navigate(ROUTE_WEALTH_CPRA_RENEWAL))
  expect(sent.filter(cpra.request.match).map(({ payload }) => payload)).toEqual([
    { mode: API_FLAGS.ON_BOARDING },
    { mode: API_FLAGS.CPRA_RENEWAL },
  ])
})
