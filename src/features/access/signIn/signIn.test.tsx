import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { AppState, type AppStateStatus } from 'react-native'
import { encrypt } from '@/core/crypto/encrypt'
import { clearBiometricRegistrationKey } from '@/core/device/biometrics'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { clearAuth } from '@/core/network/tokens'
import { quickBalance } from '@/core/session/sessionActions'
import { setFirstTime } from '@/core/state/appActions'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import UsernameLoginScreen from './screens/UsernameLoginScreen'
import { signIn } from './state'

jest.mock('@/core/network/tokens', () => ({ ...jest.requireActual('@/core/network/tokens'), clearAuth: jest.fn() }))
jest.mock('@/core/device/biometrics', () => ({
  ...jest.requireActual('@/core/device/biometrics'),
  getBiometricProfile: async () => ({ support: '', enrolled: false, hasHardware: false, registered: false }),
  clearBiometricRegistrationKey: jest.fn(async () => undefined),
}))
jest.mock('@/core/device/secureStorage', () => ({
  SecureStorageUtils: {
    getValue: jest.fn(),
    setValue: jest.fn(async () => undefined),
    removeKey: jest.fn(async () => undefined),
  },
}))
jest.mock('./signInKeys', () => ({ prepareSignInKeys: jest.fn() }))
const storage = jest.mocked(SecureStorageUtils)

const navigate = jest.fn()
const Tested = (props: ComponentProps<typeof UsernameLoginScreen>) => (
  <UsernameLoginScreen navigation={{ ...props.navigation, navigate }} />
)

async function open(rememberedName?: string) {
  storage.getValue.mockImplementation(async (key) =>
    key === 'usrm' && rememberedName ? encrypt(rememberedName) : null,
  )
  const app = renderScreen(Tested)
  await act(async () => undefined)
  return {
    ...app,
    happens: (action: Parameters<typeof app.store.dispatch>[0]) =>
      act(async () => {
        app.store.dispatch(action)
      }),
    logIn: () => {
      fireEvent.changeText(screen.getByLabelText('Password'), 'secret')
      fireEvent.press(screen.getByText('Log in'))
      return app.sent.find(({ type }) => type === 'SIGN_IN_REQUEST')
    },
  }
}
const usernameField = () => screen.getByLabelText('User name')

beforeEach(() => jest.clearAllMocks())

test('a stored name is masked and signs in, and unticking the box deletes it', async () => {
  const { logIn, happens } = await open('fatima')
  expect(usernameField().props).toMatchObject({ value: 'fa***a', editable: false })
  fireEvent.press(screen.getByText('Remember my user name'))
  expect(usernameField().props.editable).toBe(true)
  expect(logIn()).toMatchObject({ payload: { loginId: 'fatima', password: 'secret' } })
  expect(storage.removeKey).not.toHaveBeenCalled()
  await happens(signIn.success({ authenticated: true, fullName: 'Fatima' }))
  expect(storage.removeKey).toHaveBeenCalledWith('usrm')

  // The terms that come next may lead back here.
  fireEvent.changeText(usernameField(), 'fatima')
  fireEvent.press(screen.getByText('Remember my user name'))
  logIn()
  await happens(signIn.success({ authenticated: true }))
  expect(storage.setValue).toHaveBeenCalledWith('usrm', expect.any(String))
})

test('after some minutes in the background the password is cleared, but not the user name', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const now = jest.spyOn(Date, 'now')
  const { logIn, happens } = await open()
  const goTo = (state: AppStateStatus) =>
    act(async () => listen.mock.calls.forEach(([, tell]) => (tell as (state: AppStateStatus) => void)(state)))
  const beAwayFor = async (minutes: number) => {
    const start = Date.now()
    await goTo('background')
    now.mockReturnValue(start + minutes * 60_000)
    await goTo('active')
  }
  fireEvent.changeText(usernameField(), 'fatima')
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret')
  await beAwayFor(1)
  expect(screen.getByLabelText('Password').props.value).toBe('secret')
  await beAwayFor(10)
  expect(screen.getByLabelText('Password').props.value).toBe('')
  expect(usernameField().props.value).toBe('fatima')

  // The app is in the background while the request is pending.
  logIn()
  await beAwayFor(10)
  await happens(signIn.failure({ errorCode: 'X' }))
  expect(screen.getByLabelText('Password').props.value).toBe('')
  now.mockRestore()
})

test('analytics gets the customer’s identifiers and nothing else', async () => {
  const { logIn, happens, sent } = await open('fatima')
  logIn()
  const customer = { hashedCif: 'a1b2', userType: 'RETAIL', userSegments: 'ISLAMIC' }
  await happens(signIn.success({ authenticated: true, fullName: 'Fatima', ...customer }))
  expect(sent.filter(({ type }) => type === 'ANALYTICS_LOGIN')).toEqual([
    { type: 'ANALYTICS_LOGIN', payload: customer },
  ])
})

test('a new name is remembered only when the bank has accepted it', async () => {
  const { logIn, happens } = await open()
  fireEvent.changeText(usernameField(), 'omar')
  fireEvent.press(screen.getByText('Remember my user name'))
  logIn()
  await happens(signIn.success({ authenticated: false }))
  await happens(signIn.failure({ errorCode: 'ONEFA_LOGIN_10001' }))
  expect(storage.setValue).not.toHaveBeenCalled()
  logIn()
  await happens(signIn.success({ authenticated: true }))
  expect(storage.setValue).toHaveBeenCalledWith('usrm', expect.any(String))
  expect(navigate).toHaveBeenLastCalledWith('Access_Notification_Permission')
})

test.each([
  ['ONEFA_LOGIN_10001', undefined],
  ['CS-1048', undefined],
  ['ONEFA_LOGIN_USSM_118', { navTo: 'Access_Login_SetupUsername', customerCare: true }],
  ['ONEFA_LOGIN_10403', { navTo: 'Access_Card_Auth', navData: { type: 'GENERATE_PASSWORD' } }],
  ['UNHEARD_OF', { navTo: 'Access_Login_SetupUsername', heading: 'We couldn’t log you in' }],
])('a sign-in refused with %s drops the tokens and leads to %j', async (errorCode, info) => {
  const { logIn, happens, store } = await open()
  fireEvent.changeText(usernameField(), 'omar')
  logIn()
  await happens(signIn.failure({ errorCode }))
  expect(clearAuth).toHaveBeenCalled()
  expect(store.getState().auth.signIn.error).toEqual(info ? null : { errorCode })
  expect(screen.getByLabelText('Password').props.value).toBe(info && 'navData' in info ? '' : 'secret')
  expect(navigate.mock.calls).toEqual(
    info ? [['Common_Cmn_Message', { info: expect.objectContaining({ variant: 'warning', ...info }) }]] : [],
  )
})

test('a lost biometric registration is deleted, and the form shows why', async () => {
  const { logIn, happens, store } = await open()
  fireEvent.changeText(usernameField(), 'omar')
  logIn()
  await happens(signIn.failure({ errorCode: 'BIO_LOGIN_10000' }))
  expect(clearBiometricRegistrationKey).toHaveBeenCalled()
  expect(navigate.mock.calls).toEqual([['Access_Login_SetupUsername']])
  expect(store.getState().errorReducer.error).toMatchObject({ errorCode: 'BIO_LOGIN_10000' })
})

test('a sign-in closes quick balance, which would sign the customer out when the app is left', async () => {
  const { logIn, happens, store } = await open()
  await happens(quickBalance.success({ data: {} }))
  fireEvent.changeText(usernameField(), 'omar')
  logIn()
  await happens(signIn.success({ authenticated: true }))
  expect(store.getState().auth.quickBalance.response).toBeNull()
})

test('a customer who has left the terms of the first sign-in is asked again', async () => {
  const { logIn, happens } = await open()
  await happens(setFirstTime(true))
  fireEvent.changeText(usernameField(), 'omar')
  logIn()
  await happens(signIn.success({ authenticated: true }))
  expect(navigate).toHaveBeenLastCalledWith('Access_Tnc', expect.anything())
})
