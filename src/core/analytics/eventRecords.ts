import { getActualAdjustEvent, getActualVelmoraAdjustEvent } from './attribution'
import { type AnalyticsEvent, AnalyticsProvider, type EventData, type UserProperties } from './types'

/** Finished records for events that are sent without a prefix and without the context of a screen. */

export const AppType = {
  OZA: 0,
  VELMORA: 1,
} as const
export type AppType = (typeof AppType)[keyof typeof AppType]

export const getGAEventObj = (
  name: string,
  data: EventData,
  providers: AnalyticsProvider[] = [AnalyticsProvider.GA],
  userProperties: UserProperties = {},
): AnalyticsEvent => ({ eventName: name, eventData: { ...data, event: name }, userProperties, providers })

export const getActualEventCode = (name: string, appType: AppType) =>
  appType === AppType.OZA ? getActualAdjustEvent(name) : getActualVelmoraAdjustEvent(name)

export const getAdjustEventObj = (name: string, appType: AppType, eventData: EventData = {}): AnalyticsEvent => ({
  eventName: getActualEventCode(name, appType),
  eventData,
  providers: [AnalyticsProvider.ADJUST],
})

export const getAppsflyerEventObj = (eventName: string): AnalyticsEvent => ({
  eventName,
  eventData: {},
  providers: [AnalyticsProvider.APPSFLYER],
})
