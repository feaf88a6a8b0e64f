import { useDispatch } from 'react-redux'
import { captureEvents } from '@/core/analytics/analyticsActions'
import { getGAEventObj } from '@/core/analytics/eventRecords'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import { showUntraceable } from '@/core/state/showFailure'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import {
  type Application,
  applicationRequestOf,
  type CardApplicationResult,
  type Consents,
  outcomeRouteOf,
  type ProductItem,
} from './application'
import { cardApplication } from './state'

const purchaseEventOf = ({ variantId, cardName }: ProductItem, appRefId: string) =>
  getGAEventObj('ecommerce_purchase', {
    transaction_id: appRefId,
    affiliation: 'Cards App Journey',
    currency: 'AED',
    value: 0,
    tax: 0,
    shipping: 0,
    coupon: '',
    items: [
      {
        item_id: variantId,
        item_name: cardName,
        item_category: 'Cards',
        item_variant: cardName,
        item_brand: 'Cards',
        quantity: 1,
      },
    ],
  })

/** Sends the application with a one-time password, then opens the page for its outcome. */
export function useCardApplication(application: Application) {
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const { addEventParam } = useJourneyAnalytics()
  const { productItem, cardData } = application
  const routeToApplicationOutcome = (data: CardApplicationResult, optForDigitalCard: boolean) => {
    finishJourney(outcomeRouteOf(data.finalPageType, optForDigitalCard), {
      productItem,
      cardData,
      optForDigitalCard,
      data,
    })
    addEventParam('appRefId', data.appRefId ?? '')
    dispatch(captureEvents([purchaseEventOf(productItem, data.appRefId ?? '')]))
  }
  const { sendWithCode } = useOrderWithCode(cardApplication, {
    onSuccess: (data, { digitalCardConsent }) => routeToApplicationOutcome(data, digitalCardConsent),
    onError: () => navigate(ROUTE_CARD_ONBOARDING_ERROR),
    onLost: showUntraceable,
  })
  return function submitCardApplication(consents: Consents, isDigital: boolean) {
    addEventParam('digitalCardOpted', isDigital ? 'yes' : 'no')
    sendWithCode(applicationRequestOf(application, consents, isDigital), {
      header: { progress: 1, headerText: text('digitalCardConsent.pageTitle') },
    })
  }
}
