import * as names from '@/core/navigation/routeNames'
import type { Summary } from '@/core/journey/summary'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const ipoSubscriptionRoutes = journey('signedIn', () => import('./IpoSubscriptionStack'), {
  [names.NAVIGATOR_IPO_SUBSCRIPTION]: names.ROUTE_IPO_SUBSCRIPTION_SELECT_IPO,
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_IPO]: screen({ entry: true, needs: ActionKeys.IPO_SUBSCRIPTION_VIEW }),
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_LEVERAGE]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_NIN]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_TRANCHE_SELECTION]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_LEVERAGE_INVESTMENT_DETAILS]: names.ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS,
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_ACCOUNT]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_IMADOCUMENT]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_REVIEW]: screen(),
  [names.ROUTE_IPO_SUBSCRIPTION_CONFIRMATION]: screen<{ reference?: string; summary: Summary }>(),
  [names.ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN]: screen<{ errorCode?: string | null }>(),
  [names.ROUTE_IPO_SUBSCRIPTION_VIEW_PDF]: screen<{ filePath?: string; pageTitle?: string }>(),
  [names.ROUTE_IPO_SUBSCRIPTION_DECLARATION]: screen(),
})
