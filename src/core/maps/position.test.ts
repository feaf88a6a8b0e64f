import { readPosition } from './position'

const asked: string[] = []
let hasGoogle = true
jest.mock('react-native', () => ({ Platform: { OS: 'android' } }))
jest.mock('@/core/device/mobileServices', () => ({ hasGoogleMobileServices: async () => hasGoogle }))
jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: async () => asked.push('Google') && { coords: { latitude: 25, longitude: 55, speed: 0 } },
}))
jest.mock('@react-native-community/geolocation', () => ({
  setRNConfiguration: () => undefined,
  getCurrentPosition: (tell: (found: object) => void) =>
    asked.push('Android') && tell({ coords: { latitude: 25, longitude: 55, heading: 0 } }),
}))

test.each([
  [true, 'Google'],
  [false, 'Android'],
])('with Google services: %s, the position comes from %s', async (has, from) => {
  hasGoogle = has
  expect(await readPosition()).toEqual({ latitude: 25, longitude: 55 })
  expect(asked.splice(0)).toEqual([from])
})
