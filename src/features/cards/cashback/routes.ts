import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AnyCard } from '../shared/card'

export const cashbackRoutes = journey('signedIn', () => import('./CashbackStack'), {
  [names.ROUTE_CARD_CASHBACK_DETAIL]: screen<{ productDetails: AnyCard }>(),
  [names.ROUTE_CARD_CASHBACK_SUCCESS]: screen<{ redeemCashbackAmount: number; cardNo?: string }>(),
  [names.ROUTE_CARD_CASHBACK_FAIL]: screen(),
  [names.ROUTE_CARD_CASHBACK_FAQ]: screen(),
})
