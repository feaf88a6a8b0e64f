/*
 * Checks which name reaches `changeIcon` for a segment, a system and a phone maker, and on which
 * dates the birthday icon is due. The device, navigation and platform modules are mocked, while
 * the themes and the date logic are the real ones. `iconAfter` sets the mocks, runs one update and
 * returns the name that was asked for.
 */
import { getDeviceInfo } from '@/core/device/deviceInfo'
import { changeIcon } from '@/core/platform/launcherIcon'
import { isOzaApp } from '@/core/utils/segments'
import { showBdayAppIcon } from './birthday'
import { updateAppIcon, updateBirthdayAppIcon } from './launcherIcon'

const platform = { OS: 'android' }
// The getter reads `platform` at each access, so `iconAfter` can switch the system after the
// modules are loaded.
jest.mock('react-native', () => ({
  get Platform() {
    return platform
  },
}))
jest.mock('@/core/device/deviceInfo', () => ({ getDeviceInfo: jest.fn() }))
// Runs the action at once, so a change on Android doesn't wait for the background.
jest.mock('@/core/navigation/onNextBackground', () => ({ onNextBackground: (act: () => void) => act() }))
jest.mock('@/core/platform/launcherIcon', () => ({ changeIcon: jest.fn() }))
jest.mock('@/core/utils/segments', () => ({ isOzaApp: jest.fn() }))

async function iconAfter(segment: string, { os = 'android', oza = false, maker = 'Maker' } = {}) {
  platform.OS = os
  jest.mocked(isOzaApp).mockReturnValue(oza)
  jest.mocked(getDeviceInfo).mockResolvedValue({ manufacturer: maker })
  // The reset drops the calls of an earlier run, so `calls[0]` belongs to this one. On Android the
  // code calls `.catch` on the result, so the mock must return a promise.
  jest.mocked(changeIcon).mockReset().mockResolvedValue()
  if (segment === 'birthday') await updateBirthdayAppIcon()
  else await updateAppIcon({ userSegments: segment, userType: 'RETAIL', countryCode: 'AE' })
  // Undefined means that no change was asked for, while an empty name is a request like the
  // others.
  return jest.mocked(changeIcon).mock.calls[0]?.[0]
}

test('each segment has its icon, with a versioned name on iOS', async () => {
  expect(await iconAfter('CONV_GOLD')).toBe('AeRetailConvGold')
  expect(await iconAfter('CONV_GOLD', { os: 'ios' })).toBe('AeRetailConvGoldIconIosVer1')
  // An empty name gets no version, so the result isn't 'IconIosVer1' alone.
  expect(await iconAfter('CONV', { os: 'ios' })).toBe('')
  expect(await iconAfter('ISLAMIC_PRIVATE')).toBe('AeRetailIslamic')
  expect(await iconAfter('birthday', { os: 'ios', oza: true })).toBe('AeRetailOzaBday_Base')
})

test('the icon doesn’t change on some phones, or after an error', async () => {
  expect(await iconAfter('CONV_GOLD', { maker: 'Huawei' })).toBeUndefined()
  jest.mocked(changeIcon).mockRejectedValue(new Error('refused'))
  await expect(updateAppIcon({ userSegments: 'ISLAMIC' })).resolves.toBeUndefined()
})

// The icon is due from the birthday's first minute to the end of the third day after it, in the
// +04:00 zone: 10 to 13 March.
test.each([
  ['2025-03-09T12:00', false],
  ['2025-03-10T00:00', true],
  ['2025-03-13T23:59', true],
  ['2025-03-14T00:00', false],
])('a customer born on 10 March sees the birthday icon at %s: %s', (now, shown) => {
  jest.useFakeTimers({ now: new Date(`${now}+04:00`) })
  expect(showBdayAppIcon('1990-03-10', [])).toBe(shown)
  expect(showBdayAppIcon('1990-03-10', ['Birthday_Program_AppIcon_View'])).toBe(false)
  expect(showBdayAppIcon('', [])).toBe(false)
  jest.useRealTimers()
})
