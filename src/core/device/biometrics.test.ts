import { keepSecret, readSecret } from './biometricPrompt'
import { authenticate, onDeviceRegistration } from './biometrics'

jest.mock('./biometricPrompt', () => ({ keepSecret: jest.fn(), readSecret: jest.fn() }))
jest.mock('./secureStorage', () => ({}))

test('whoever presses twice is asked once, and again after a prompt that failed', async () => {
  const answer = { success: true, secret: 'secret' }
  const prompt = jest.mocked(readSecret).mockResolvedValue(answer)
  expect(await Promise.all([authenticate(), authenticate()])).toEqual([answer, { success: false, error: 'app_cancel' }])
  jest.mocked(keepSecret).mockRejectedValueOnce(new Error('no space'))
  await expect(onDeviceRegistration('secret')).rejects.toThrow('no space')
  expect(await authenticate()).toEqual(answer)
  expect(prompt).toHaveBeenCalledTimes(2)
})
