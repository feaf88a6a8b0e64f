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
import { stack } from '@/core/navigation/screens'
import { startInvestingRoutes } from './routes'
import { InvestmentPortfolioScreen } from './screens/InvestmentPortfolioScreen'
import { NtbGlobalStockSurveyScreen, NtbWealthOnboardingScreen } from './screens/NtbWealthOnboardingScreen'
import { StartInvestingScreen } from './screens/StartInvestingScreen'
import {
  BeforeWeStartScreen,
  GlobalStockTradingInfoScreen,
  TamsaSaverPlusKfsScreen,
  WealthPropositionResultScreen,
} from './screens/infoScreens'

export default stack(startInvestingRoutes, {
  [ROUTE_START_INVESTING_NOW]: StartInvestingScreen,
  [ROUTE_INVESTMENT_PORTFOLIO]: InvestmentPortfolioScreen,
  [ROUTE_GLOBAL_STOCK_TRANDING]: GlobalStockTradingInfoScreen,
  [ROUTE_BEFORE_WE_START]: BeforeWeStartScreen,
  [ROUTE_NTB_WEALTH_ONBOARDING]: NtbWealthOnboardingScreen,
  [ROUTE_TAMSA_SAVER_PLUS_KFS]: TamsaSaverPlusKfsScreen,
  [ROUTE_NTB_GLOBAL_STOCK_SURVEY]: NtbGlobalStockSurveyScreen,
  [ROUTE_INLIGIBLY_SUCCESS]: WealthPropositionResultScreen,
})
