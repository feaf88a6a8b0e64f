import {
  ROUTE_DASH_ACCOUNT_DETAIL,
  ROUTE_DASH_ACCOUNT_INFO,
  ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL,
  ROUTE_DASH_CREDIT_CARD_DETAIL,
  ROUTE_DASH_CREDIT_CARD_INFO,
  ROUTE_DASH_CREDIT_CARD_TRANSACTION,
  ROUTE_DASH_DEPOSIT_DETAIL,
  ROUTE_DASH_DEPOSIT_INFO,
  ROUTE_DASH_LOAN_DETAIL,
  ROUTE_DASH_LOAN_INFO,
  ROUTE_DASH_VTC_DETAIL,
  ROUTE_DASH_VTC_INFO,
  ROUTE_LOAN_DETAIL_SCREEN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The older pages of each product. Only the editors' content can lead here. */
export const productsRouteMap = journey('signedIn', () => import('./OlderProductsStack'), {
  [ROUTE_DASH_ACCOUNT_DETAIL]: screen(),
  [ROUTE_DASH_ACCOUNT_INFO]: screen(),
  [ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL]: screen(),
  [ROUTE_DASH_CREDIT_CARD_DETAIL]: screen(),
  [ROUTE_DASH_CREDIT_CARD_INFO]: screen(),
  [ROUTE_DASH_CREDIT_CARD_TRANSACTION]: screen(),
  [ROUTE_DASH_DEPOSIT_DETAIL]: screen(),
  [ROUTE_DASH_DEPOSIT_INFO]: screen(),
  [ROUTE_DASH_LOAN_DETAIL]: screen(),
  [ROUTE_DASH_LOAN_INFO]: screen(),
  [ROUTE_DASH_VTC_DETAIL]: screen(),
  [ROUTE_DASH_VTC_INFO]: screen(),
  [ROUTE_LOAN_DETAIL_SCREEN]: screen(),
})
