import { screen } from '@testing-library/react-native'
import { NAVIGATOR_LOCAL_EQUITIES } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { postTermsConditions, velmoraSecuritiesOnboardingEligibility } from '../state'
import LocalEquitiesConfirmationScreen from './LocalEquitiesConfirmationScreen'

const begun = velmoraSecuritiesOnboardingEligibility.success({ eligible: true })

test.each([
  ['an accepted application is on its way, whatever the answer holds', [postTermsConditions.success({})], /opening/],
  ['one that has only begun is not', [], NAVIGATOR_LOCAL_EQUITIES],
])('%s', (_, accepted, seen) => {
  renderScreen(LocalEquitiesConfirmationScreen, { given: [begun, ...accepted], routes: [NAVIGATOR_LOCAL_EQUITIES] })
  expect(screen.getByText(seen)).toBeTruthy()
})
