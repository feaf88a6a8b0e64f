import { authenticate } from '@/core/device/biometrics'
import { onBioSignIn } from './onBioSignIn'

jest.mock('@/core/device/biometrics', () => ({ authenticate: jest.fn() }))
jest.mock('@/core/analytics/reportClick', () => ({ reportClick: jest.fn() }))

test.each([
  [{ success: true, secret: 'secret' }, 'in'],
  [{ success: false, error: 'authentication_failed' }, 'to the form'],
  [{ success: false, error: 'lockout' }, 'to the form'],
  [{ success: false, error: 'lost' }, 'to the form'],
  [{ success: false, error: 'user_cancel' }, 'nowhere'],
])('a prompt that ends with %j leads %s', async (answer, way) => {
  jest.mocked(authenticate).mockResolvedValue(answer)
  const signIn = jest.fn()
  const navigate = jest.fn()
  await onBioSignIn(true, { deviceId: 'phone-1' }, signIn, { navigate } as never, false)
  expect(signIn.mock.calls).toEqual(
    way === 'in' ? [[{ deviceId: 'phone-1', secret: 'secret', authType: 'BIO', ent: { enabled: true } }]] : [],
  )
  expect(navigate.mock.calls).toEqual(
    way === 'to the form' ? [['Access_Login_SetupUsername', { BioSignIn: true }]] : [],
  )
})
