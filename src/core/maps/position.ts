import { Platform } from 'react-native'
import { hasGoogleMobileServices } from '@/core/device/mobileServices'
import type { Position } from './mapTypes'

const MAX_AGE = 60_000
const TIMEOUT = 30_000

/** Expo uses Google's services, which not every Android phone has. Android's own API works without them. */
async function positionFromAndroid(): Promise<{ coords: Position }> {
  const { default: phone } = await import('@react-native-community/geolocation')
  // The app has requested the permission already, and explains a refusal itself.
  phone.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' })
  return new Promise((resolve, reject) => phone.getCurrentPosition(resolve, reject, { timeout: TIMEOUT }))
}

/** Rejects if the phone can't determine its position. */
export async function readPosition(): Promise<Position> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await import('expo-location')
  const lacksGoogle = Platform.OS === 'android' && !(await hasGoogleMobileServices())
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: MAX_AGE })) ??
    (await (lacksGoogle ? positionFromAndroid() : getCurrentPositionAsync({ accuracy: Accuracy.Balanced })))
  return { latitude: coords.latitude, longitude: coords.longitude }
}
