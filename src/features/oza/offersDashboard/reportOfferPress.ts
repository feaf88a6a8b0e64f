import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsProvider } from '@/core/analytics/types'
import { getOffersEventData, type Offer } from './offers'

/** Reports a press on an offer under a name. */
export const reportOfferPress = (
  eventName: string,
  offer: Offer,
  providers: AnalyticsProvider[] = [AnalyticsProvider.GA],
) => reportClick(eventName, getOffersEventData(offer), providers)
