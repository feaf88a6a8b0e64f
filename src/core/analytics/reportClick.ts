import { dispatch, readState } from '@/core/state/store'
import { AnalyticEventType, AnalyticsProvider, type EventData } from './types'
import { fireEvents } from './useAnalytics'

const everybody: AnalyticsProvider[] = [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA]

/** Reports a press. Controls with an `analyticsId` do it themselves. */
export const reportClick = (eventName: string, eventData?: EventData, providers = everybody) =>
  fireEvents([{ eventName, eventData, providers }], AnalyticEventType.CLICK_ACTION, readState(), dispatch)
