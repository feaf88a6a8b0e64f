import { searchItems } from '@/core/lists/search'
import type { Position } from '@/core/maps/mapTypes'
import { hasPosition } from '@/core/maps/mapTypes'
import type { LocationRecord } from './state'

const EARTH_RADIUS = 6371
const radians = (degrees: number) => (degrees * Math.PI) / 180

export function getDistanceFromLatLonInKm(from: Position, to: Position) {
  const a =
    Math.sin(radians(to.latitude - from.latitude) / 2) ** 2 +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(to.latitude)) *
      Math.sin(radians(to.longitude - from.longitude) / 2) ** 2
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))
}

export const positionOf = ({ latitude, logitude }: LocationRecord): Position => ({
  latitude: latitude?.value ?? Number.NaN,
  longitude: logitude?.value ?? Number.NaN,
})

/** Sorts by distance. Locations without coordinates have no distance and come last. */
export function transformList(locations: readonly LocationRecord[], from?: Position): LocationRecord[] {
  if (!from) return [...locations]
  const placed = locations
    .filter((one) => hasPosition(positionOf(one)))
    .map((one) => ({ ...one, distance: getDistanceFromLatLonInKm(from, positionOf(one)).toFixed(1) }))
    .sort((one, other) => Number(one.distance) - Number(other.distance))
  return [...placed, ...locations.filter((one) => !hasPosition(positionOf(one)))]
}

export const searchArray = (locations: readonly LocationRecord[], text: string) =>
  searchItems(locations, text, ({ title, addresstext }) => [title?.value, addresstext?.value])

export const isFullService = ({ name }: LocationRecord) => Boolean(name?.includes('Full-Service'))
