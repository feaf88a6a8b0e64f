import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { CardProduct } from '@/features/products/holdings/types'
import type { ConversionRate, Redemption } from '../shared/types'

export type ConversionDetails = {
  redeemingAmount: number
  convertedCardCash: number
  currency?: string
  selectedCreditCardAccount: Pick<CardProduct, 'cardNo' | 'encryptedCardNumber'> & { cardDescription: string }
}

export const payToCardRoutes = journey('signedIn', () => import('./OrvanaToCardPayStack'), {
  [names.NAVIGATOR_ORVANA_TO_CARD_PAY_STACK]: names.ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL,
  [names.ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL]: screen({ entry: true, needs: ActionKeys.ORVANAREWARDS_VIEW }),
  [names.ROUTE_ORVANA_TO_CARD_REVIEW]: screen<{
    conversionDetails: ConversionDetails
    /** The terms that were shown when the customer entered the points. */
    rate: ConversionRate
  }>(),
  [names.ROUTE_ORVANA_TO_CARD_SUCCESS]: screen<{ conversionDetails: ConversionDetails; data: Redemption }>(),
  [names.ROUTE_ORVANA_TO_CARD_TNC]: screen(),
  [names.ROUTE_ORVANA_TO_CARD_FAIL]: screen(),
})
