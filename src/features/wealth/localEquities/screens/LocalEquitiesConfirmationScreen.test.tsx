import { screen } from '@testing-library/react-native'
import { NAVIGATOR_LOCAL_EQUITIES } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { clearAllVelmSecurityDataRequest } from '../state'
import LocalEquitiesConfirmationScreen from './LocalEquitiesConfirmationScreen'

test.each([
  ['an accepted application is shown as pending, even without details', { standing: {} }, /opening/],
  ['without an application the landing screen opens', {}, NAVIGATOR_LOCAL_EQUITIES],
])('%s', async (_, params, seen) => {
  const { happens } = renderScreen(LocalEquitiesConfirmationScreen, { params, routes: [NAVIGATOR_LOCAL_EQUITIES] })
  await happens(clearAllVelmSecurityDataRequest())
  expect(screen.getByText(seen)).toBeTruthy()
})
