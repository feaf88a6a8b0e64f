import { screen } from '@testing-library/react-native'
import { ActionKeys } from '@/core/session/actionKeys'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import JoinErrorScreen from './JoinErrorScreen'

test.each([
  ['Create my own group', []],
  ['OK', [ActionKeys.OZA_BOOST_GROUP_CREATION]],
])('offers "%s" if %j is withheld', (button, restrictedActions) => {
  renderScreen(JoinErrorScreen, {
    params: { errorType: 'E_GROUP_NOT_FOUND' },
    given: [selectSession({ restrictedActions })],
  })
  expect(screen.getByText(button)).toBeTruthy()
})
