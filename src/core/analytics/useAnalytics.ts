import { useDispatch, useSelector } from 'react-redux'
import type { UnknownAction } from 'redux'
import { getCurrentRoute } from '@/core/navigation/navigationService'
import { isLoggedIn } from '@/core/network/tokens'
import { captureEvents } from './analyticsActions'
import type { AnalyticsState } from './analyticsReducer'
import { shouldFireAdjustEvent } from './attribution'
import {
  disableEventLogging,
  getEventName,
  getPageCategories,
  getProductNameAndVariant,
  getScreenName,
  isBlackListedMoengageEvent,
} from './eventNames'
import { getAppsflyerEventObj } from './eventRecords'
import {
  type AnalyticEventType,
  type AnalyticsEvent,
  AnalyticsProvider,
  type AttributionRequest,
  JourneyType,
} from './types'

/** The slices that an event takes its context from. */
export type AnalyticsContext = {
  analytics?: AnalyticsState
  auth?: { sessionInfo?: { selectedItem?: { hashedCif?: string } | null } }
}
type Dispatch = (action: UnknownAction) => unknown

const hashedCifOf = ({ auth }: AnalyticsContext) => auth?.sessionInfo?.selectedItem?.hashedCif || 'UNAUTHENTICATED'

/** Creates one record for each service, with the service's event name and the data that all events have. */
function recordsOf(event: AnalyticsEvent, kind: AnalyticEventType | undefined, context: AnalyticsContext) {
  const screenName = getScreenName()
  const journeyType = context.analytics?.currentJourney ?? JourneyType.NOT_SET
  const journey = journeyType === JourneyType.NOT_SET ? undefined : context.analytics?.[journeyType]
  const eventData = {
    userStatus: isLoggedIn() ? 'loggedIn' : 'notLoggedIn',
    screenName,
    ...getProductNameAndVariant(screenName),
    hashedCif: hashedCifOf(context),
    ...getPageCategories(screenName),
    ...event.eventData,
    ...journey?.eventParams,
  }
  const namedScreen = (event.eventData?.screenName as string) || screenName

  return (event.providers ?? []).map((provider): AnalyticsEvent => {
    const eventName = getEventName(kind, event.eventName ?? '', provider, namedScreen)
    if (provider === AnalyticsProvider.MOENGAGE && isBlackListedMoengageEvent(eventName)) return {}
    return { ...event, eventName, eventData, userProperties: { ...journey?.userProperties }, providers: [provider] }
  })
}

/** Sends events with the given context. Screens use the hook, which provides it. */
export function fireEvents(
  events: AnalyticsEvent[],
  kind: AnalyticEventType | undefined,
  context: AnalyticsContext,
  dispatch: Dispatch,
) {
  if (disableEventLogging(getCurrentRoute())) return
  for (const event of events) dispatch(captureEvents(recordsOf(event, kind, context)))
}

export function fireAdjustEvent(request: AttributionRequest, dispatch: Dispatch) {
  const { adjustEventName, adjustEventCode, adjustEventData, fireAppsFlyerEvent } = request
  if (!shouldFireAdjustEvent() || !adjustEventName || !adjustEventCode) return
  const records: AnalyticsEvent[] = [
    { eventName: adjustEventCode, eventData: { ...adjustEventData }, providers: [AnalyticsProvider.ADJUST] },
  ]
  if (fireAppsFlyerEvent) records.push(getAppsflyerEventObj(adjustEventName))
  dispatch(captureEvents(records))
}

/**
 * Sends analytics events, with the journey's parameters as of the last render. Use `reportClick` for a press.
 *
 *   fireEvents([{ eventName: 'Offers_All', providers: [AnalyticsProvider.GA] }], AnalyticEventType.SCREEN_NAVIGATION)
 */
export function useAnalytics() {
  const dispatch = useDispatch()
  const analytics = useSelector((state: AnalyticsContext) => state.analytics)
  const auth = useSelector((state: AnalyticsContext) => state.auth)
  return {
    fireEvents: (events: AnalyticsEvent[], kind?: AnalyticEventType) =>
      fireEvents(events, kind, { analytics, auth }, dispatch),
    fireAdjustEvent: (request: AttributionRequest) => fireAdjustEvent(request, dispatch),
  }
}
