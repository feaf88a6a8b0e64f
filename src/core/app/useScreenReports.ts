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

/** Reports every screen change to analytics, and sets the journey of the new screen. */
export function useScreenReports() {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const { fireAdjustPageLoadEventIfNeeded } = useEfrAnalytics()
  const lastRoute = useRef('')

  const updateJourney = (route: string) => {
    const { currentJourney } = store.getState().analytics
    const word = (route.split('_')[0] ?? '').toLowerCase()
    if (journeyWords.has(word)) {
      if (currentJourney !== word) dispatch(setJourneyTypeValue(word as JourneyType))
    } else if (!isCommonScreen(route) && currentJourney !== JourneyType.NOT_SET) dispatch(resetAnalyticsState())
  }

  const reportScreen = () => {
    const route = getCurrentPage()
    if (route && route !== lastRoute.current) {
      // The event contains the parameters of the previous journey, so it needs the state from before the update.
      const previousState = store.getState()
      updateJourney(route)
      if (!route.startsWith('NoGALogging_')) {
        const event = { eventName: route, providers: [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA] }
        fireEvents([event], AnalyticEventType.SCREEN_NAVIGATION, previousState, dispatch)
      }
      if (!isLoggedIn()) fireAdjustPageLoadEventIfNeeded(route)
    }
    lastRoute.current = route
  }

  /** The first screen isn't reported. */
  const startReports = () => {
    lastRoute.current = getCurrentPage()
  }

  return { reportScreen, startReports }
}
