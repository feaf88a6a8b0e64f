import { defineAction } from '@/core/state/requestState'
import type { JourneyValue } from './journeys'
import type { AnalyticsEvent, JourneyType } from './types'

export type AnalyticsError = { errorCode: string; errorDesc: string; errorType: string; errorURIPath: string }
type Parameter = { journeyKey: string; key: string; value: JourneyValue }

/** Passes finished records to the dispatcher, each for one service. */
export const captureEvents = defineAction<AnalyticsEvent[]>('CAPTURE_ANALYTICS_EVENTS')

export const setJourneyTypeValue = defineAction<JourneyType>('SET_JOURNEY_TYPE')
export const setEventParamValue = defineAction<Parameter>('SET_EVENT_PARAM')
export const setUserPropertyValue = defineAction('SET_USER_PROPERTY', (parameter: Partial<Parameter>) => ({
  payload: { journeyKey: '', key: '', value: '', ...parameter },
}))
export const resetAnalyticsState = defineAction('RESET_ANALYTICS_STATE')
export const resetJourneyState = defineAction<JourneyType>('RESET_JOURNEY_STATE')

/** Masks what the bank's error texts and paths may contain: account, card and phone numbers, and e-mail addresses. */
export const withoutNumbers = (text: unknown) => String(text ?? '').replace(/\S+@\S+|\d(?:[ -]?\d){3,}/g, '*')

type ErrorRecord = { errorCode?: string | null; errorDesc?: unknown; errorType?: string | null; errorURIPath?: unknown }

export const setAnalyticsError = defineAction('SET_ANALYTICS_ERROR', (error: ErrorRecord) => ({
  payload: {
    errorCode: error.errorCode ?? '',
    errorDesc: withoutNumbers(error.errorDesc),
    errorType: error.errorType ?? '',
    errorURIPath: withoutNumbers(error.errorURIPath),
  },
}))
export const resetAnalyticsError = defineAction('RESET_ANALYTICS_ERROR')

/** Sets the signed-in customer at the services. */
export const analyticsLogin = defineAction<{ hashedCif?: string; userType?: string; userSegments?: string }>(
  'ANALYTICS_LOGIN',
)
