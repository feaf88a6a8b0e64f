import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The older pages of each product. They are opened only by links in the editors' content. */
export const productsRouteMap = journey('signedIn', () => import('./OlderProductsStack'), {
  [names.ROUTE_DASH_ACCOUNT_DETAIL]: screen(),
  [names.ROUTE_DASH_ACCOUNT_INFO]: screen(),
  [names.ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL]: screen(),
  [names.ROUTE_DASH_CREDIT_CARD_DETAIL]: screen(),
  [names.ROUTE_DASH_CREDIT_CARD_INFO]: screen(),
  [names.ROUTE_DASH_CREDIT_CARD_TRANSACTION]: screen(),
  [names.ROUTE_DASH_DEPOSIT_DETAIL]: screen(),
  [names.ROUTE_DASH_DEPOSIT_INFO]: screen(),
  [names.ROUTE_DASH_LOAN_DETAIL]: screen(),
  [names.ROUTE_DASH_LOAN_INFO]: screen(),
  [names.ROUTE_DASH_VTC_DETAIL]: screen(),
  [names.ROUTE_DASH_VTC_INFO]: screen(),
  [names.ROUTE_LOAN_DETAIL_SCREEN]: screen(),
})
