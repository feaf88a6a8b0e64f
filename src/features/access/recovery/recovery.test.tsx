import { act, fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_CARD_AUTH, ROUTE_CMN_MESSAGE, ROUTE_LOGIN_SETUP_USERNAME, ROUTE_TnC } from '@/core/navigation/routeNames'
import { selectAuthCard } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import SetPasswordScreen from '../registration/screens/SetPasswordScreen'
import type { CardAuthType } from '../shared/types'
import ChangeUsernameScreen from './screens/ChangeUsernameScreen'
import RetrieveUsernameScreen from './screens/RetrieveUsernameScreen'
import { passwordReset, usernameRetrieval } from './state'

const routes = [ROUTE_CMN_MESSAGE, ROUTE_TnC, ROUTE_LOGIN_SETUP_USERNAME, ROUTE_CARD_AUTH]

function openPasswordStep(type: CardAuthType) {
  const given = [selectAuthCard({ identifier: 'id', username: 'Nadia12345' })]
  return renderScreen(SetPasswordScreen, { params: { type }, given, routes })
}
function choose(password: string, confirmation = password) {
  fireEvent.changeText(screen.getByLabelText('New password'), password)
  fireEvent.changeText(screen.getByLabelText('New password again'), confirmation)
  fireEvent(screen.getByLabelText('New password again'), 'blur')
  fireEvent.press(screen.getByText('Continue'))
}

test('a new password is sent only when both entries are the same and differ from the user name', () => {
  const { sent } = openPasswordStep('GENERATE_PASSWORD')
  const resets = () => sent.filter(({ type }) => type === 'RESET_PASSWORD').map(({ payload }) => payload)
  choose('Velmora2!', 'Velmora3!')
  expect(screen.getByText('The two passwords are not the same')).toBeTruthy()
  choose('Nadia12345')
  expect(screen.getByText('Your password can’t be the same as your user name')).toBeTruthy()
  expect(resets()).toEqual([])
  choose('Velmora2!')
  expect(resets()).toEqual([{ identifier: 'id', password: 'Velmora2!' }])
})

test('a user name that is too long is refused, not cut to another one', () => {
  renderScreen(ChangeUsernameScreen)
  fireEvent.changeText(screen.getByLabelText('User name'), 'maryam.alzaabi9')
  fireEvent.changeText(screen.getByLabelText('User name'), 'maryam.alzaabi90')
  expect(screen.getByDisplayValue('maryam.alzaabi9')).toBeTruthy()
  expect(screen.getByText('Please enter no more than 15 characters')).toBeTruthy()
})

test('a password that was used before leaves the customer on the step; any other refusal ends it', async () => {
  const { store } = openPasswordStep('GENERATE_PASSWORD')
  choose('Velmora2!')
  await act(async () => void store.dispatch(passwordReset.failure({ errorCode: 'CS-1045' })))
  choose('Velmora3!')
  await act(async () => void store.dispatch(passwordReset.failure({ errorCode: 'CS-5000' })))
  expect(screen.getByText(ROUTE_CMN_MESSAGE)).toBeTruthy()
})

test('a response to another caller’s request changes nothing', async () => {
  const { store } = openPasswordStep('GENERATE_PASSWORD')
  await act(async () => void store.dispatch(passwordReset.success({})))
  expect(screen.getByLabelText('New password')).toBeTruthy()
})

test('a registration requires the terms before the user is created', () => {
  const { sent } = openPasswordStep('SIGN_UP')
  choose('Velmora2!')
  expect(screen.getByText(ROUTE_TnC)).toBeTruthy()
  expect(sent.some(({ type }) => type === 'SIGNUP_USER_CREATION')).toBe(false)
})

test.each([
  ['sent', usernameRetrieval.success({ status: 'success' }), 'Proceed to Sign In', ROUTE_LOGIN_SETUP_USERNAME],
  ['not there yet', usernameRetrieval.failure({ errorCode: 'CS-5010' }), 'Register', ROUTE_CARD_AUTH],
  [
    'refused with HTTP status 200',
    usernameRetrieval.success({ status: 'error', data: { errorCode: 'CS-5010' } }),
    'Register',
    ROUTE_CARD_AUTH,
  ],
  ['not sent', usernameRetrieval.failure({ errorCode: 'CS-5000' }), 'Back to login', ROUTE_LOGIN_SETUP_USERNAME],
  ['no response', usernameRetrieval.success(null as never), 'Back to login', ROUTE_LOGIN_SETUP_USERNAME],
])('a forgotten user name: %s', async (_case, outcome, button, route) => {
  const { store, sent } = renderScreen(RetrieveUsernameScreen, {
    given: [selectAuthCard({ identifier: 'id' })],
    routes,
  })
  expect(sent.filter(({ type }) => type === 'USERNAME_RETRIEVAL_REQUEST')).toHaveLength(1)
  await act(async () => void store.dispatch(outcome))
  fireEvent.press(screen.getByText(button))
  expect(screen.getByText(route)).toBeTruthy()
})

test('the request for a forgotten user name can be retried after a failed connection', async () => {
  const { sent, happens } = renderScreen(RetrieveUsernameScreen, { given: [selectAuthCard({ identifier: 'id' })] })
  await happens(usernameRetrieval.failure({ isUnheard: true }))
  fireEvent.press(screen.getByText('Try again'))
  expect(sent.filter(({ type }) => type === 'USERNAME_RETRIEVAL_REQUEST')).toHaveLength(2)
  await happens(usernameRetrieval.success({ status: 'success' }))
  expect(screen.getByText('Your user name is on its way')).toBeTruthy()
})
