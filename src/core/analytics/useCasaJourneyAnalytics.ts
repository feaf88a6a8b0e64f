import { useDispatch } from 'react-redux'
import { captureEvents } from './analyticsActions'
import type { AdjustEventCodes, AdjustVelmoraEventCodes } from './attribution'
import { AppType, getAdjustEventObj } from './eventRecords'
import { AnalyticsProvider, type EventData } from './types'

/** The names of a step at each service. A service without a name gets no event. */
type JourneyEvents = {
  /** Two tables of the attribution service: the account openings of the digital brand, and the bank's. */
  adjustEventName?: keyof typeof AdjustEventCodes
  adjustVelmoraEventName?: keyof typeof AdjustVelmoraEventCodes
  gaEventName?: string
}

/** Reports the steps of account opening, which has no other events. */
export function useCasaJourneyAnalytics(journeySection: string, screenName: string) {
  const dispatch = useDispatch()
  const logAnalyticEvents = (events: JourneyEvents, parameters: EventData = {}) => {
    const { adjustEventName = '', adjustVelmoraEventName = '', gaEventName } = events
    const eventData = { JourneySection: journeySection, ScreenName: screenName, ...parameters }
    const records = [
      getAdjustEventObj(adjustEventName, AppType.OZA, eventData),
      getAdjustEventObj(adjustVelmoraEventName, AppType.VELMORA, eventData),
      { eventName: gaEventName, eventData, providers: [AnalyticsProvider.GA] },
    ]
    dispatch(captureEvents(records.filter(({ eventName }) => eventName)))
  }
  return { logAnalyticEvents }
}
