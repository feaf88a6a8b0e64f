import axios from 'axios'
import { recordFailure } from '@/core/analytics/providers/firebase'
import { buildConfig } from '@/core/config/buildConfig'

export type Prediction = { place_id: string; description: string }
export type Geometry = { location: { lat: number; lng: number } }
export type PlaceCountry = { code: string; country: string }

type AddressPart = { types?: string[]; short_name: string; long_name: string }
type Details = { geometry?: Geometry; address_components?: AddressPart[] }

const TIMEOUT = 15_000

/** The service isn't the bank's, so it gets none of the session's headers. It returns a refusal with status 200. */
async function request<Body>(operation: 'autocomplete' | 'details', query: Record<string, string>) {
  const { data } = await axios.get<Body & { status?: string }>(
    `${buildConfig.PLACES_API_URL}/maps/api/place/${operation}/json`,
    { params: { ...query, key: buildConfig.PLACES_API_KEY }, timeout: TIMEOUT },
  )
  if (data.status !== 'OK' && data.status !== 'ZERO_RESULTS') throw new Error(`Place search: ${data.status}`)
  return data
}

const predict = async (query: Record<string, string>) =>
  (await request<{ predictions?: Prediction[] }>('autocomplete', query)).predictions ?? []

const detailsOf = async (placeid: string) =>
  (await request<{ result?: Details }>('details', { placeid, sensor: 'true' })).result ?? {}

/** Places in the UAE, in English, because that is how the bank stores addresses. */
export const searchPlaces = (input: string) => predict({ input, language: 'en', components: 'country:ae' })

export const geometryOf = async (placeId: string) => (await detailsOf(placeId)).geometry ?? null

/** The country of a place. Undefined if it can't be found out. */
export async function getPlaceDetails(placeId: string): Promise<PlaceCountry | undefined> {
  const { address_components: parts } = await detailsOf(placeId).catch((): Details => ({}))
  const country = parts?.find(({ types }) => types?.includes('country'))
  return country && { code: country.short_name, country: country.long_name }
}

/** The countries that have a town or region with this name, without duplicates. It never rejects. */
export async function getCountriesList(input = ''): Promise<PlaceCountry[]> {
  const countries = new Map<string, PlaceCountry>()
  try {
    for (const { place_id } of await predict({ input, types: '(regions)' })) {
      const found = await getPlaceDetails(place_id)
      if (found && !countries.has(found.code)) countries.set(found.code, found)
    }
  } catch (error) {
    recordFailure(error, 'failed to retrieve countries list')
  }
  return [...countries.values()]
}
