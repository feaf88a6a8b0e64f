import { clearAuth } from '@/core/network/tokens'
import { next } from './next'

jest.mock('@/core/network/tokens', () => ({ clearAuth: jest.fn() }))
jest.mock('@/core/navigation/screens', () => ({ isRouteDeclared: () => true }))

const face = { support: 'FaceID', enrolled: true } as const
const target = { journey: 'Common_Post_Login_Stack', navigator: ['Dashboard'], screen: 'payments' }

type Situation = Partial<Parameters<typeof next>[0]>

/** Where the customer is sent, and with what. */
function wayOf(situation: Situation) {
  const navigation = { navigate: jest.fn(), dispatch: jest.fn() }
  next({ navigation, ...situation }, (key) => key)
  const [name, params] = navigation.navigate.mock.calls[0] ?? []
  const { type, payload } = navigation.dispatch.mock.calls[0]?.[0] ?? {}
  expect(navigation.navigate.mock.calls.length + navigation.dispatch.mock.calls.length).toBe(1)
  return [type ?? 'NAVIGATE', name ?? payload.name, params ?? payload.params]
}

test.each<[string, Situation, string, string, object?]>([
  ['nothing to settle', {}, 'REPLACE', 'Common_Post_Login_Stack', { screen: 'Common_Dashboard' }],
  ['notifications to ask for', { isNotiPermissionVisible: true }, 'REPLACE', 'Access_Notification_Permission'],
  ['a first sign-in on the phone', { deviceInfo: { firstTime: true } }, 'NAVIGATE', 'Access_Tnc'],
  [
    'a first sign-in whose terms are accepted',
    { deviceInfo: { firstTime: true }, firstTimeAccepted: true, biometric: face },
    'NAVIGATE',
    'Common_Biometric_Register_Stack',
    { screen: 'Access_Biometric', params: { biometricVariant: 'LOGIN' } },
  ],
  [
    'both terms changed',
    {
      data: { custtnc: { tncChanged: true }, custbio: { tncChanged: true } },
      biometric: { ...face, registered: true },
    },
    'NAVIGATE',
    'Access_Tnc',
    { config: { hideHeaderProgress: true, header: {} } },
  ],
  [
    'biometric terms changed',
    { data: { custbio: { tncChanged: true } }, biometric: { ...face, registered: true } },
    'PUSH',
    'Access_Tnc',
    { config: expect.objectContaining({ tncType: 'biometric-login' }) },
  ],
  ['biometrics not wanted', { biometric: face }, 'REPLACE', 'Common_Post_Login_Stack'],
  [
    'biometrics wanted',
    { biometric: { ...face, enableBiometric: true } },
    'NAVIGATE',
    'Common_Biometric_Register_Stack',
  ],
  [
    'an error with biometric terms',
    { data: { custbio: { error: 'E' } }, biometric: { ...face, enableBiometric: true } },
    'REPLACE',
    'Common_Post_Login_Stack',
  ],
  [
    'an error with terms that were accepted before',
    { data: { custtnc: { error: 'E', tncAlreadyAccepted: true, tncChanged: true } } },
    'REPLACE',
    'Common_Post_Login_Stack',
  ],
  [
    'a link that waits, before the question for notifications',
    { deeplinkInitialObj: target, isNotiPermissionVisible: true },
    'REPLACE',
    'Common_Post_Login_Stack',
    { screen: 'Dashboard', params: { screen: 'payments', params: undefined } },
  ],
])('%s', (_case, situation, type, name, params = expect.anything()) => {
  expect(wayOf(situation)).toEqual([type, name, params])
  expect(clearAuth).not.toHaveBeenCalled()
})

test('terms that the bank cannot show end the sign-in', () => {
  expect(wayOf({ data: { custtnc: { error: 'E' } } })).toEqual([
    'NAVIGATE',
    'Common_Cmn_Message',
    { info: expect.objectContaining({ variant: 'error', navTo: 'Access_New_OrExistingUser' }) },
  ])
  expect(clearAuth).toHaveBeenCalled()
})
