import {
  ROUTE_BEFORE_WE_START,
  ROUTE_GLOBAL_STOCK_TRANDING,
  ROUTE_INLIGIBLY_SUCCESS,
  ROUTE_INVESTMENT_PORTFOLIO,
  ROUTE_NTB_GLOBAL_STOCK_SURVEY,
  ROUTE_NTB_WEALTH_ONBOARDING,
  ROUTE_START_INVESTING_NOW,
  ROUTE_TAMSA_SAVER_PLUS_KFS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const startInvestingRoutes = journey('beforeSignIn', () => import('./StartInvestingStack'), {
  [ROUTE_START_INVESTING_NOW]: screen({ entry: true }),
  [ROUTE_INVESTMENT_PORTFOLIO]: screen(),
  [ROUTE_GLOBAL_STOCK_TRANDING]: screen(),
  [ROUTE_BEFORE_WE_START]: screen(),
  [ROUTE_NTB_WEALTH_ONBOARDING]: screen(),
  [ROUTE_TAMSA_SAVER_PLUS_KFS]: screen(),
  [ROUTE_NTB_GLOBAL_STOCK_SURVEY]: screen(),
  [ROUTE_INLIGIBLY_SUCCESS]: screen(),
})
