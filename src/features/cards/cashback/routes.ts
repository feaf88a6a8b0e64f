import {
  ROUTE_CARD_CASHBACK_DETAIL,
  ROUTE_CARD_CASHBACK_FAIL,
  ROUTE_CARD_CASHBACK_FAQ,
  ROUTE_CARD_CASHBACK_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AnyCard } from '../shared/card'

export const cashbackRoutes = journey('signedIn', () => import('./CashbackStack'), {
  [ROUTE_CARD_CASHBACK_DETAIL]: screen<{ productDetails: AnyCard }>(),
  [ROUTE_CARD_CASHBACK_SUCCESS]: screen<{ redeemCashbackAmount: number; cardNo?: string }>(),
  [ROUTE_CARD_CASHBACK_FAIL]: screen(),
  [ROUTE_CARD_CASHBACK_FAQ]: screen(),
})
