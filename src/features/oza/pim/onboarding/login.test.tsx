import { fireEvent, screen } from '@testing-library/react-native'
import { backToDashboard } from '@/core/navigation/navigationService'
import {
  ROUTE_DASHBOARD,
  ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED,
  ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN,
} from '@/core/navigation/routeNames'
import { openWhenFree } from '@/core/navigation/openWhenFree'
import { selectAuthCard } from '@/core/session/sessionActions'
import { validatedSession } from '@/core/state/globalActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import ChildAccountCreatedScreen from './screens/ChildAccountCreatedScreen'
import ChildOnboardingErrorScreen from './screens/ChildOnboardingErrorScreen'
import ETBChildOnboardCreateUserPasswordScreen from './screens/ETBChildOnboardCreateUserPasswordScreen'
import { pimEtbChildOnBoardingCreateCredential, setCustomerInfo } from './state'

test('a child’s login can be sent again, and a notification tapped meanwhile waits until its last page has been read', async () => {
  const { happens } = renderScreen(ETBChildOnboardCreateUserPasswordScreen, {
    given: [
      validatedSession(),
      setCustomerInfo('eidOcrNameFront', 'Meera Saeed'),
      setCustomerInfo('accountInfo', { accountNo: '1041' }),
      selectAuthCard({ username: 'meera.s' }),
    ],
    routes: [ROUTE_DASHBOARD],
    screens: {
      [ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN]: ChildOnboardingErrorScreen as never,
      [ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED]: ChildAccountCreatedScreen as never,
    },
  })
  const choose = () => {
    for (const label of ['Child’s password', 'Child’s password again'])
      fireEvent.changeText(screen.getByLabelText(label), 'Velmora1!x')
    fireEvent.press(screen.getByText('Continue'))
  }
  choose()
  await happens(pimEtbChildOnBoardingCreateCredential.failure({ errorCode: 'X' }))
  expect(screen.getByText('That didn’t work')).toBeTruthy()
  fireEvent.press(screen.getByText('Try again'))
  choose()
  // The lost order may have succeeded, even if the bank then refuses the next one.
  for (const failure of [{ isLost: true }, { errorCode: 'X' }]) {
    await happens(pimEtbChildOnBoardingCreateCredential.failure(failure))
    expect(screen.getByText(/try to log in as “meera.s”/)).toBeTruthy()
    fireEvent.press(screen.getByText('Try again'))
    choose()
  }
  const message = jest.fn()
  openWhenFree(() => message)
  await happens(pimEtbChildOnBoardingCreateCredential.success({}))
  expect(screen.getByText('1041')).toBeTruthy()
  expect(message).not.toHaveBeenCalled()

  backToDashboard()
  await screen.findByText(ROUTE_DASHBOARD)
  await new Promise((resolve) => setTimeout(resolve, 10))
  expect(message).toHaveBeenCalled()
})
