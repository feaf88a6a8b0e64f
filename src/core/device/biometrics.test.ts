import { storeSecret, readSecret } from './biometricPrompt'
import { authenticate, onDeviceRegistration } from './biometrics'

jest.mock('./biometricPrompt', () => ({ storeSecret: jest.fn(), readSecret: jest.fn() }))
jest.mock('./secureStorage', () => ({}))

test('a double press opens one prompt, and a press after a failed one opens another', async () => {
  const answer = { success: true, secret: 'secret' }
  const prompt = jest.mocked(readSecret).mockResolvedValue(answer)
  expect(await Promise.all([authenticate(), authenticate()])).toEqual([answer, { success: false, error: 'app_cancel' }])
  jest.mocked(storeSecret).mockRejectedValueOnce(new Error('no space'))
  await expect(onDeviceRegistration('secret')).rejects.toThrow('no space')
  expect(await authenticate()).toEqual(answer)
  expect(prompt).toHaveBeenCalledTimes(2)
})
