import type { UnknownAction } from 'redux'
import {
  type AnalyticsError,
  resetAnalyticsError,
  resetAnalyticsState,
  resetJourneyState,
  setAnalyticsError,
  setEventParamValue,
  setJourneyTypeValue,
  setUserPropertyValue,
} from './analyticsActions'
import { journeyEntries, type JourneyEntry, type JourneyKey, type JourneyValue } from './journeys'
import { JourneyType } from './types'

export type AnalyticsState = { currentJourney: JourneyType; error: AnalyticsError } & Record<JourneyKey, JourneyEntry>

const noError: AnalyticsError = { errorCode: '', errorDesc: '', errorType: '', errorURIPath: '' }
const initial: AnalyticsState = { currentJourney: JourneyType.NOT_SET, ...journeyEntries, error: noError }

const withValue = (
  state: AnalyticsState,
  table: keyof JourneyEntry,
  { journeyKey, key, value }: { journeyKey: string; key: string; value: JourneyValue },
): AnalyticsState => {
  const entry = state[journeyKey as JourneyKey]
  return entry ? { ...state, [journeyKey]: { ...entry, [table]: { ...entry[table], [key]: value } } } : state
}

/** The current journey, the parameters of its events, and the last error that isn't reported yet. */
export function analyticsReducer(state = initial, action: UnknownAction): AnalyticsState {
  if (setJourneyTypeValue.match(action)) return { ...state, currentJourney: action.payload }
  if (setEventParamValue.match(action)) return withValue(state, 'eventParams', action.payload)
  if (setUserPropertyValue.match(action)) return withValue(state, 'userProperties', action.payload)
  if (resetAnalyticsState.match(action)) return initial
  if (resetJourneyState.match(action))
    return { ...state, [action.payload]: journeyEntries[action.payload as JourneyKey] ?? { eventParams: {} } }
  if (setAnalyticsError.match(action)) return { ...state, error: action.payload }
  if (resetAnalyticsError.match(action)) return { ...state, error: noError }
  return state
}
