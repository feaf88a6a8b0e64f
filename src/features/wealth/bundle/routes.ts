import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const startInvestingRoutes = journey('beforeSignIn', () => import('./StartInvestingStack'), {
  [names.ROUTE_START_INVESTING_NOW]: screen({ entry: true, needs: null }),
  [names.ROUTE_INVESTMENT_PORTFOLIO]: screen(),
  [names.ROUTE_GLOBAL_STOCK_TRANDING]: screen(),
  [names.ROUTE_BEFORE_WE_START]: screen(),
  [names.ROUTE_NTB_WEALTH_ONBOARDING]: screen(),
  [names.ROUTE_TAMSA_SAVER_PLUS_KFS]: screen(),
  [names.ROUTE_NTB_GLOBAL_STOCK_SURVEY]: screen(),
  [names.ROUTE_INLIGIBLY_SUCCESS]: screen(),
})
