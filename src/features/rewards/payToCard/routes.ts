import {
  NAVIGATOR_ORVANA_TO_CARD_PAY_STACK,
  ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL,
  ROUTE_ORVANA_TO_CARD_FAIL,
  ROUTE_ORVANA_TO_CARD_REVIEW,
  ROUTE_ORVANA_TO_CARD_SUCCESS,
  ROUTE_ORVANA_TO_CARD_TNC,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardProduct } from '@/features/products/holdings/types'
import type { Redemption } from '../types'

export type ConversionDetails = {
  redeemingAmount: number
  convertedCardCash: number
  currency?: string
  selectedCreditCardAccount: Pick<CardProduct, 'cardNo' | 'encryptedCardNumber'> & { cardDescription: string }
}

export const payToCardRoutes = journey('signedIn', () => import('./OrvanaToCardPayStack'), {
  [NAVIGATOR_ORVANA_TO_CARD_PAY_STACK]: ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL,
  [ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL]: screen({ entry: true }),
  [ROUTE_ORVANA_TO_CARD_REVIEW]: screen<{ conversionDetails: ConversionDetails }>(),
  [ROUTE_ORVANA_TO_CARD_SUCCESS]: screen<{ conversionDetails: ConversionDetails; data: Redemption }>(),
  [ROUTE_ORVANA_TO_CARD_TNC]: screen(),
  [ROUTE_ORVANA_TO_CARD_FAIL]: screen(),
})
