import type { Ref } from 'react'

export type Position = { latitude: number; longitude: number }

/** A centre, and how many degrees the view spans from edge to edge. */
export type Region = Position & { span: number }

export type MapMarker = Position & { id: string; title: string; kind?: 'atm' | 'branch' | 'store' }

export type MapCanvasRef = { show: (region: Region) => void }

/** The properties of every kind of map. */
export type MapCanvasProps = {
  ref?: Ref<MapCanvasRef>
  initialRegion: Region
  markers: readonly MapMarker[]
  selectedId?: string
  user?: Position
  /** Without it the pins can't be pressed. */
  onSelect?: (id: string) => void
}

const DUBAI: Region = { latitude: 25.276987, longitude: 55.296249, span: 0.1 }
export const NEIGHBOURHOOD = 0.02

/** The bank's lists contain places without a position. */
export const hasPosition = ({ latitude, longitude }: Position) =>
  [latitude, longitude].every((degrees) => Number.isFinite(degrees) && degrees !== 0)

/** The smallest region that contains all places, with space for their pins. */
export function regionAround(places: readonly Position[]): Region {
  if (places.length === 0) return DUBAI
  const ends = (values: number[]) => [Math.min(...values), Math.max(...values)] as const
  const [south, north] = ends(places.map(({ latitude }) => latitude))
  const [west, east] = ends(places.map(({ longitude }) => longitude))
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    span: Math.max(NEIGHBOURHOOD, 1.3 * (north - south), 1.3 * (east - west)),
  }
}

/** The region around the customer that reaches the nearest place, with space for its pin. */
export function regionFrom(user: Position, places: readonly Position[]): Region {
  const distances = places.map((place) =>
    Math.max(Math.abs(place.latitude - user.latitude), Math.abs(place.longitude - user.longitude)),
  )
  return { ...user, span: Math.max(NEIGHBOURHOOD, places.length && 2.6 * Math.min(...distances)) }
}
