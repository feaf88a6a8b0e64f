import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { startInvestingRoutes } from './routes'
import BeforeWeStartScreen from './screens/BeforeWeStartScreen'
import GlobalStockTradingInfoScreen from './screens/GlobalStockTradingInfoScreen'
import InvestmentPortfolioScreen from './screens/InvestmentPortfolioScreen'
import NtbGlobalStockSurveyScreen from './screens/NtbGlobalStockSurveyScreen'
import NtbWealthOnboardingScreen from './screens/NtbWealthOnboardingScreen'
import StartInvestingScreen from './screens/StartInvestingScreen'
import TamsaSaverPlusKfsScreen from './screens/TamsaSaverPlusKfsScreen'
import WealthPropositionResultScreen from './screens/WealthPropositionResultScreen'

export default stack(startInvestingRoutes, {
  [names.ROUTE_START_INVESTING_NOW]: StartInvestingScreen,
  [names.ROUTE_INVESTMENT_PORTFOLIO]: InvestmentPortfolioScreen,
  [names.ROUTE_GLOBAL_STOCK_TRANDING]: GlobalStockTradingInfoScreen,
  [names.ROUTE_BEFORE_WE_START]: BeforeWeStartScreen,
  [names.ROUTE_NTB_WEALTH_ONBOARDING]: NtbWealthOnboardingScreen,
  [names.ROUTE_TAMSA_SAVER_PLUS_KFS]: TamsaSaverPlusKfsScreen,
  [names.ROUTE_NTB_GLOBAL_STOCK_SURVEY]: NtbGlobalStockSurveyScreen,
  [names.ROUTE_INLIGIBLY_SUCCESS]: WealthPropositionResultScreen,
})
