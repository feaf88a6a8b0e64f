import { AnalyticEventType, AnalyticsProvider, type EventData } from '@/core/analytics/types'
import { fireEvents } from '@/core/analytics/useAnalytics'
import { dispatch, readState } from '@/core/state/store'

const both = [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA]

export const reportEvent = (eventName: string, eventData?: EventData, providers = both) =>
  fireEvents([{ eventName, eventData, providers }], AnalyticEventType.GENERIC, readState(), dispatch)

export const reportScreen = (eventName: string, eventData?: EventData) =>
  fireEvents([{ eventName, eventData, providers: both }], AnalyticEventType.SCREEN_NAVIGATION, readState(), dispatch)
