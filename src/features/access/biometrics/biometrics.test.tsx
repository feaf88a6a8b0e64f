import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { clearBiometricRegistrationKey, onDeviceRegistration } from '@/core/device/biometrics'
import { setBiometricInfo } from '@/core/device/deviceActions'
import { getDevicePublishId } from '@/core/device/deviceInfo'
import { ROUTE_BIOMETRIC_ERROR, ROUTE_DASHBOARD, ROUTE_TnC } from '@/core/navigation/routeNames'
import { setToken } from '@/core/network/tokens'
import { selectSession } from '@/core/session/sessionActions'
import { setNotificationPermissionVisibility } from '@/core/state/appActions'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { tnc } from '../terms/saveTnc'
import BiometricLoaderScreen from './screens/BiometricLoaderScreen'
import { registration } from './state'

jest.mock('@/core/device/biometrics', () => ({
  ...jest.requireActual('@/core/device/biometrics'),
  clearBiometricRegistrationKey: jest.fn(async () => undefined),
  getBiometricProfile: jest.fn(async () => ({ support: 'FaceID', enrolled: true, registered: false })),
  onDeviceRegistration: jest.fn(),
}))
jest.mock('@/core/device/secureStorage', () => ({
  SecureStorageUtils: { setValue: jest.fn(async () => undefined), getValue: jest.fn(async () => null) },
}))
jest.mock('@/core/device/useDeviceInfo', () => ({ useDeviceInfo: () => ({ deviceId: 'id', ready: true }) }))

jest.useFakeTimers()

const others = ['1', '2', '3', '4', '5']

async function open(registeredDevices: string[] = [], before: { type: string }[] = []) {
  setToken({ headers: { authorization: 'token' } })
  const app = renderScreen(BiometricLoaderScreen, {
    params: { biometricVariant: 'LOGIN' },
    given: [
      selectSession({ hashedCif: 'cif', registeredDevices }),
      setBiometricInfo({ support: 'FaceID' }),
      setNotificationPermissionVisibility(),
      ...before,
    ],
    routes: [ROUTE_DASHBOARD, ROUTE_BIOMETRIC_ERROR, ROUTE_TnC],
  })
  await act(async () => undefined)
  return { ...app, happens: (action: { type: string }) => act(async () => void app.store.dispatch(action)) }
}

async function acceptTerms(happens: (action: { type: string }) => Promise<void>) {
  fireEvent.press(screen.getByText('Turn on face login'))
  const terms = screen.UNSAFE_getAllByType(Text).find(({ props }) => props.children === ROUTE_TnC)
  act(() => void terms?.parent?.props.route.params.config.onTnCAccepted({ tncVersion: '1' }))
  await happens(tnc.success({}))
}

beforeEach(() => jest.clearAllMocks())

const mockPrompt = (answer: { success: boolean; error?: string }) =>
  jest.mocked(onDeviceRegistration).mockResolvedValue(answer)

test.each([
  ['other devices up to the limit', others, /up to 5 devices/],
  ['this phone among them', [...others.slice(1), getDevicePublishId('id')], 'Turn on face login'],
  ['none', [], 'Turn on face login'],
])('with %s registered the customer sees what is possible', async (_, devices, text) => {
  await open(devices)
  expect(await screen.findByText(text)).toBeTruthy()
})

test('after terms, face and bank the phone is registered, and the store doesn’t contain the secret', async () => {
  mockPrompt({ success: true })
  const { store, sent, happens } = await open()
  await acceptTerms(happens)
  const request = sent.find(({ type }) => type === 'BIOMETRIC_REGISTER') as unknown as { payload: { secret: string } }
  expect(request.payload).toMatchObject({ deviceId: 'id', hashedCif: 'cif', secret: expect.stringMatching(/^cif.+/) })
  expect(onDeviceRegistration).toHaveBeenCalledWith(request.payload.secret)
  expect(store.getState().device.biometrics.registered).not.toBe(true)

  await happens(registration.success({ data: {} }))
  expect(store.getState().device.biometrics.registered).toBe(true)
  expect(store.getState().auth.sessionInfo.selectedItem?.registeredDevices).toEqual([getDevicePublishId('id')])
  expect(JSON.stringify(store.getState())).not.toContain(request.payload.secret)
  expect(await screen.findByText(ROUTE_DASHBOARD)).toBeTruthy()
})

test('the result of an earlier, abandoned registration is ignored', async () => {
  const { store } = await open([], [registration.success({ data: {} })])
  expect(store.getState().device.biometrics.registered).not.toBe(true)
})

test('a refused registration opens the error page and deletes the secret', async () => {
  mockPrompt({ success: true })
  const { happens } = await open()
  await acceptTerms(happens)
  await happens(registration.failure({ errorCode: 'BIO_REGISTER_USSM_108' }))
  expect(screen.getByText(ROUTE_BIOMETRIC_ERROR)).toBeTruthy()
  expect(clearBiometricRegistrationKey).toHaveBeenCalled()
})

test.each([
  ['user_cancel', ROUTE_DASHBOARD],
  ['lockout', ROUTE_DASHBOARD],
  ['not_available', ROUTE_DASHBOARD],
  ['timeout', 'Turn on face login'],
])('after a prompt that ended with "%s" comes %s', async (error, text) => {
  mockPrompt({ success: false, error })
  const { sent, happens } = await open()
  await acceptTerms(happens)
  expect(await screen.findByText(text)).toBeTruthy()
  expect(sent.some(({ type }) => type === 'BIOMETRIC_REGISTER')).toBe(false)
})

test('skipping opens the app', async () => {
  await open()
  fireEvent.press(screen.getByText('Skip'))
  expect(await screen.findByText(ROUTE_DASHBOARD)).toBeTruthy()
})
