import { Platform } from 'react-native'
import { hasGoogleMobileServices } from '@/core/device/mobileServices'
import type { Position } from './mapTypes'

const FRESH = 60_000
const LONGEST = 30_000

/** Expo asks Google's services, which not every Android phone has. Android itself knows the position too. */
async function askAndroid(): Promise<{ coords: Position }> {
  const { default: phone } = await import('@react-native-community/geolocation')
  // The app has asked already, and tells by itself what a refusal means.
  phone.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' })
  return new Promise((resolve, reject) => phone.getCurrentPosition(resolve, reject, { timeout: LONGEST }))
}

/** Fails when the phone can't tell. */
export async function readPosition(): Promise<Position> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await import('expo-location')
  const lacksGoogle = Platform.OS === 'android' && !(await hasGoogleMobileServices())
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: FRESH })) ??
    (await (lacksGoogle ? askAndroid() : getCurrentPositionAsync({ accuracy: Accuracy.Balanced })))
  return { latitude: coords.latitude, longitude: coords.longitude }
}
