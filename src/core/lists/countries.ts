import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure } from '@/core/state/requestState'
import { isRecord } from '@/core/utils/records'

export type Country = { code: string; name: string; [field: string]: unknown }
/** Countries by the name of their section, such as "allCountries". */
export type CountryGroups = Record<string, Country[] | null>
export type CountrySection = { title: string; data: Country[] }

/** The countries of a transfer type. */
export const countryList = defineRead<{ type?: string }, CountryGroups | null | undefined>(
  'GET_COUNTRY',
  ({ type }) => get(Endpoints.GET_COUNTRIES_ENDPOINT(type)),
  { lasts: true },
)
export const {
  request: getCountries,
  success: getCountriesSuccess,
  failure: getCountriesFailed,
  clear: getCountriesClear,
} = countryList

type CountryState = { error: ApiFailure | null; loading: boolean; countries: CountrySection[] }

export const initialState: CountryState = { error: null, loading: false, countries: [] }

/** An empty section may be null. */
const countriesIn = (section: unknown) => [section].flat().filter(isRecord) as Country[]

/**
 * All countries without duplicates, in the bank's order. The most popular ones may only be listed in their own section.
 */
export const countriesOf = (groups: CountryGroups) => [
  ...new Map(
    Object.values(groups)
      .flatMap(countriesIn)
      .map((one) => [one.code, one]),
  ).values(),
]

function country(state = initialState, action: UnknownAction): CountryState {
  if (getCountries.match(action)) return { error: null, loading: true, countries: [] }
  if (getCountriesSuccess.match(action)) {
    const countries = Object.entries(action.payload ?? {}).map(([title, data]) => ({ title, data: countriesIn(data) }))
    return { ...state, loading: false, countries }
  }
  if (getCountriesFailed.match(action)) return { error: action.payload, loading: false, countries: [] }
  if (getCountriesClear.match(action)) return initialState
  return state
}

export const countriesReducer = combineReducers({ country })
