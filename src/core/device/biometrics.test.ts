import { authenticatePerson } from './biometricPrompt'
import { authenticate } from './biometrics'

jest.mock('./biometricPrompt', () => ({ authenticatePerson: jest.fn() }))
jest.mock('./secureStorage', () => ({}))

test('whoever presses twice is asked once, and again after a prompt that failed', async () => {
  const prompt = jest.mocked(authenticatePerson).mockResolvedValue({ success: true })
  expect(await Promise.all([authenticate(), authenticate()])).toEqual([
    { success: true },
    { success: false, error: 'app_cancel' },
  ])
  prompt.mockRejectedValueOnce(new Error('no sensor'))
  await expect(authenticate()).rejects.toThrow('no sensor')
  expect(await authenticate()).toEqual({ success: true })
  expect(prompt).toHaveBeenCalledTimes(3)
})
