import { useRef } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { resetAnalyticsState, setJourneyTypeValue } from '@/core/analytics/analyticsActions'
import { getCurrentPage, isCommonScreen } from '@/core/analytics/eventNames'
import { AnalyticEventType, AnalyticsProvider, JourneyType } from '@/core/analytics/types'
import { fireEvents } from '@/core/analytics/useAnalytics'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { isLoggedIn } from '@/core/network/tokens'
import type { RootState } from './rootReducer'

const journeyWords = new Set<string>(Object.values(JourneyType))

/** Tells analytics of every change of the shown screen, and of the journey that the new one belongs to. */
export function useScreenReports() {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const { fireAdjustPageLoadEventIfNeeded } = useEfrAnalytics()
  const lastRoute = useRef('')

  const followJourney = (route: string) => {
    const { currentJourney } = store.getState().analytics
    const word = (route.split('_')[0] ?? '').toLowerCase()
    if (journeyWords.has(word)) {
      if (currentJourney !== word) dispatch(setJourneyTypeValue(word as JourneyType))
    } else if (!isCommonScreen(route) && currentJourney !== JourneyType.NOT_SET) dispatch(resetAnalyticsState())
  }

  const reportScreen = () => {
    const route = getCurrentPage()
    if (route && route !== lastRoute.current) {
      // The event tells what the customer comes with: the parameters of the journey that is left, none of the next.
      const before = store.getState()
      followJourney(route)
      if (!route.startsWith('NoGALogging_')) {
        const event = { eventName: route, providers: [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA] }
        fireEvents([event], AnalyticEventType.SCREEN_NAVIGATION, before, dispatch)
      }
      if (!isLoggedIn()) fireAdjustPageLoadEventIfNeeded(route)
    }
    lastRoute.current = route
  }

  /** The first screen itself is not reported. */
  const startReports = () => {
    lastRoute.current = getCurrentPage()
  }

  return { reportScreen, startReports }
}
