import { AnalyticEventType, AnalyticsProvider } from '@/core/analytics/types'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { getOffersEventData, type Offer } from '../offers'

/** Reports a press on an offer under a name. */
export function useOfferPress() {
  const { fireEvents } = useAnalytics()
  return (eventName: string, offer: Offer, providers = [AnalyticsProvider.GA]) =>
    fireEvents([{ eventName, eventData: getOffersEventData(offer), providers }], AnalyticEventType.CLICK_ACTION)
}
