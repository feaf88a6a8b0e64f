/*
 * Checks where the renewal page's button leads, depending on the investor criteria, and that the
 * page fetches these criteria only if they aren't in the store yet.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION, ROUTE_WEALTH_CPRA_RENEWAL } from '@/core/navigation/routeNames'
import { wealthOnboarding } from '@/features/products/holdings/state'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { cpraStatus, session } from '../state'
import WealthRenewalScreen from './WealthRenewalScreen'

// The last row is the subtle one: after a failure the classification is unknown, not absent, so
// the customer goes on to the questions and isn't asked to classify again.
test.each([
  ['is classified', wealthOnboarding.success({ clientClassification: 'ORDINARY' }), ROUTE_WEALTH_CPRA_RENEWAL],
  ['has no classification yet', wealthOnboarding.success({}), NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION],
  ['may be classified', wealthOnboarding.failure({ errorCode: 'CS-1' }), ROUTE_WEALTH_CPRA_RENEWAL],
])('an investor who %s goes on to the right page, although the home has loaded nothing', async (_, answer, next) => {
  const { happens } = renderScreen(WealthRenewalScreen, {
    routes: [ROUTE_WEALTH_CPRA_RENEWAL, NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION],
  })
  // The criteria are answered last, after the page's content is there, since they only hold up the
  // button.
  await happens(session.success({}))
  await happens(cpraStatus.success({ riskRating: 'R3' }))
  await happens(answer)
  fireEvent.press(screen.getByText('Let’s get started'))
  expect(screen.getByText(next)).toBeTruthy()
})

// Here the criteria are in the store before the page is rendered, as after a visit to the home
// page. The test looks for the type of the request alone, so a request with any payload would fail
// it.
test('the criteria that the home has loaded aren’t refetched, as a failure would take them from the home', () => {
  const given = [wealthOnboarding.success({ clientClassification: 'ORDINARY' })]
  expect(renderScreen(WealthRenewalScreen, { given }).sent).not.toContainEqual(
    expect.objectContaining({ type: wealthOnboarding.request.type }),
  )
})
