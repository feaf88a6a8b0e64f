import { completeSignIn } from '@/core/navigation/linking'
import { clearAuth } from '@/core/network/tokens'
import type { Open } from '@/core/navigation/screenProps'
import { next } from './next'

jest.mock('@/core/network/tokens', () => ({ clearAuth: jest.fn() }))
jest.mock('@/core/navigation/linking', () => ({ completeSignIn: jest.fn() }))

const face = { support: 'FaceID', enrolled: true } as const
const target = { journey: 'Common_Post_Login_Stack', navigator: ['Dashboard'], screen: 'payments' }

type Situation = Partial<Parameters<typeof next>[0]>

/** Returns the screen that opens, and its parameters. */
function wayOf(situation: Situation) {
  const ways: unknown[][] = []
  const note =
    (type: string): Open =>
    (name, params = {}) =>
      void ways.push([type, name, params])
  jest.mocked(completeSignIn).mockImplementation(() => void ways.push(['HOME', 'home', {}]))
  next({ navigation: { navigate: note('NAVIGATE'), push: note('PUSH') }, ...situation }, (key: string) => key)
  expect(ways).toHaveLength(1)
  return ways[0]
}

test.each<[string, Situation, string, string, object?]>([
  ['nothing to settle', {}, 'HOME', 'home'],
  ['a permission to request', { isNotiPermissionVisible: true }, 'NAVIGATE', 'Access_Notification_Permission'],
  ['a first sign-in on the phone', { deviceInfo: { firstTime: true } }, 'NAVIGATE', 'Access_Tnc'],
  [
    'a first sign-in whose terms are accepted',
    { deviceInfo: { firstTime: true }, firstTimeAccepted: true, biometric: face },
    'NAVIGATE',
    'Access_Biometric',
    { biometricVariant: 'LOGIN' },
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
  ['biometrics not wanted', { biometric: face }, 'HOME', 'home'],
  ['biometrics wanted', { biometric: { ...face, enableBiometric: true } }, 'NAVIGATE', 'Access_Biometric'],
  [
    'an error with biometric terms',
    { data: { custbio: { error: 'E' } }, biometric: { ...face, enableBiometric: true } },
    'HOME',
    'home',
  ],
  [
    'an error with terms that were accepted before',
    { data: { custtnc: { error: 'E', tncAlreadyAccepted: true, tncChanged: true } } },
    'HOME',
    'home',
  ],
  [
    'a waiting link, before the notification permission',
    { deeplinkInitialObj: target, isNotiPermissionVisible: true },
    'HOME',
    'home',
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
