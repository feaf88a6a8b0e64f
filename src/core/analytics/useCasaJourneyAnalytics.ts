import { useDispatch } from 'react-redux'
import { isOzaApp } from '@/core/utils/segments'
import { captureEvents } from './analyticsActions'
import type { AdjustEventCodes, AdjustVelmoraEventCodes } from './attribution'
import { AppType, getAdjustEventObj } from './eventRecords'
import { AnalyticsProvider, type EventData } from './types'

/** One step under the name that each service knows it by. */
type JourneyEvents = {
  /** In the digital brand's app, and in the bank's. */
  adjustEventName?: keyof typeof AdjustEventCodes
  adjustVelmoraEventName?: keyof typeof AdjustVelmoraEventCodes
  gaEventName?: string
}

/** Reports the steps of account opening, which sends no other events. */
export function useCasaJourneyAnalytics(journeySection: string, screenName: string) {
  const dispatch = useDispatch()
  const logAnalyticEvents = (events: JourneyEvents, parameters: EventData = {}) => {
    const { adjustEventName = '', adjustVelmoraEventName = '', gaEventName } = events
    const eventData = { JourneySection: journeySection, ScreenName: screenName, ...parameters }
    const records = [
      isOzaApp()
        ? getAdjustEventObj(adjustEventName, AppType.OZA, eventData)
        : getAdjustEventObj(adjustVelmoraEventName, AppType.VELMORA, eventData),
      { eventName: gaEventName, eventData, providers: [AnalyticsProvider.GA] },
    ]
    dispatch(captureEvents(records.filter(({ eventName }) => eventName)))
  }
  return { logAnalyticEvents }
}
