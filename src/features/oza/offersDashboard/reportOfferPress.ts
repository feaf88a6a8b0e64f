import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsProvider } from '@/core/analytics/types'
import { getOffersEventData, type Offer } from './offers'

/** Reports a pressed offer to analytics under the given name. */
export const reportOfferPress = (
  eventName: string,
  offer: Offer,
  providers: AnalyticsProvider[] = [AnalyticsProvider.GA],
) => reportClick(eventName, getOffersEventData(offer), providers)
