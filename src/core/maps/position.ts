import type { Position } from './mapTypes'

const FRESH = 60_000

/** Fails when the phone can't tell. */
export async function readPosition(): Promise<Position> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await import('expo-location')
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: FRESH })) ??
    (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced }))
  return { latitude: coords.latitude, longitude: coords.longitude }
}
