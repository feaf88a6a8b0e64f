import '@/core/i18n/coreTexts'
import { getPushToken, onPushTap } from './push'

const askPhone = jest.fn<Promise<string>, []>()
const nameChannel = jest.fn()
const tapped = {
  notification: { request: { identifier: '0:17', content: { data: { gcm_webUrl: 'velmora://Cards' } } } },
}

jest.mock('react-native', () => ({ Platform: { OS: 'android' } }))
jest.mock('expo', () => ({ requireNativeModule: () => ({ getDevicePushTokenAsync: () => askPhone() }) }))
jest.mock('@react-native-async-storage/async-storage', () => {
  const stored: Record<string, string> = {}
  return {
    getItem: async (key: string) => stored[key] ?? null,
    setItem: async (...pair: string[]) => put(stored, pair),
  }
})
const put = (stored: Record<string, string>, [key = '', value = '']: string[]) => void (stored[key] = value)
jest.mock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6 },
  setNotificationChannelAsync: (...channel: unknown[]) => nameChannel(...channel),
  setNotificationHandler: () => undefined,
  clearLastNotificationResponse: () => undefined,
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  // Android reports it at each start of JavaScript.
  getLastNotificationResponse: () => tapped,
}))

test('a failed push token request is repeated, once for all callers', async () => {
  askPhone.mockRejectedValueOnce(new Error('no network')).mockResolvedValue('token')
  await expect(getPushToken()).rejects.toThrow('no network')
  expect(await Promise.all([getPushToken(), getPushToken()])).toEqual(['token', 'token'])
  expect(askPhone).toHaveBeenCalledTimes(2)
  expect(nameChannel).toHaveBeenCalledWith(expect.any(String), { name: 'Messages from the bank', importance: 6 })
})

test('the message that launched the app opens its page once, also after the app has restarted itself', async () => {
  const open = jest.fn()
  for (const _start of [1, 2]) {
    onPushTap(open)
    await new Promise((done) => setTimeout(done, 5))
  }
  expect(open.mock.calls).toEqual([[{ gcm_webUrl: 'velmora://Cards' }]])
})
