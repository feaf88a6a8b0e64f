import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_EFR_CHECK_ERROR_SCREEN, ROUTE_EFR_CHECK_IDENTITY_VERIFICATION } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import EfrCheckErrorScreen from './screens/EfrCheckErrorScreen'

test.each([
  ['a portrait that the bank refuses', 'with the face', 'DOC-VAULT-1224', true],
  ['a technical error', 'where it failed', 'DOC-VAULT-5011', false],
])('after %s the check goes on %s', (_, _where, errorCode, startsWithFace) => {
  renderScreen(() => <Text onPress={() => navigate(ROUTE_EFR_CHECK_ERROR_SCREEN, { errorCode })}>Confirm</Text>, {
    routes: [ROUTE_EFR_CHECK_IDENTITY_VERIFICATION],
    screens: { [ROUTE_EFR_CHECK_ERROR_SCREEN]: EfrCheckErrorScreen },
  })
  fireEvent.press(screen.getByText('Confirm'))
  fireEvent.press(screen.getByText('Try again'))
  expect(Boolean(screen.queryByText(ROUTE_EFR_CHECK_IDENTITY_VERIFICATION))).toBe(startsWithFace)
})

test('a card number that differs ends the check', () => {
  renderScreen(EfrCheckErrorScreen, { params: { errorCode: 'DOC-VAULT-1221' } })
  expect(screen.queryByText('Try again')).toBeNull()
})
