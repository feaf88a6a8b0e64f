import { useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { setJourneyTypeValue } from '@/core/analytics/analyticsActions'
import { AdjustEventCodes, EfrAdjustEventNames } from '@/core/analytics/attribution'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { AnalyticEventType, AnalyticsProvider, JourneyType } from '@/core/analytics/types'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { useCasaJourneyAnalytics } from '@/core/analytics/useCasaJourneyAnalytics'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { NAVIGATOR_ACCOUNT_ONBOARDING } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'

const page = { pageCategory: 'Welcome', pageSubCategory: 'LandingPage' }

/** Starts the opening of a first account. The digital onboarding opens once the store has it as the current journey. */
export function useApplyNow(navigation: Navigation) {
  const dispatch = useDispatch()
  const currentJourney = useAppSelector((state) => state.analytics.currentJourney)
  const last = useRef(currentJourney)
  const { fireEvents } = useAnalytics()
  const { setInitialEventParams, fireEfrAdjustEvent } = useEfrAnalytics()
  const { logAnalyticEvents } = useCasaJourneyAnalytics('Welcome', 'LandingPage')

  const startOnboarding = useEffectEvent(() => {
    setInitialEventParams()
    fireEfrAdjustEvent(EfrAdjustEventNames.ZApply_now1)
    const eventData = { productName: 'EFROnboarding', productVariant: '', ...page }
    const providers = [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA]
    fireEvents([{ eventName: ClickEventCodes.ACCOUNT_APPLY_NOW, eventData, providers }], AnalyticEventType.CLICK_ACTION)
    navigation.navigate(NAVIGATOR_ACCOUNT_ONBOARDING)
  })

  useEffect(() => {
    const isNew = last.current !== currentJourney
    last.current = currentJourney
    if (isNew && currentJourney === JourneyType.EFR_ONBOARDING && navigation.isFocused()) startOnboarding()
  }, [currentJourney, navigation])

  return {
    applyDigitally: () => {
      dispatch(setJourneyTypeValue(JourneyType.EFR_ONBOARDING))
    },
    reportApplyNow: () =>
      logAnalyticEvents({
        adjustEventName: AdjustEventCodes.ZApply_now1,
        gaEventName: 'CASA_Welcome_LandingPage_ApplyNow',
      }),
  }
}
