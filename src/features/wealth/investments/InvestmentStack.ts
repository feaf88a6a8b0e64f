import {
  ROUTE_COMMON_WEBVIEW,
  ROUTE_INVESTMENT_DETAILS_SCREEN,
  ROUTE_INVESTMENT_EMPTY_LISTVIEW,
  ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD,
  ROUTE_INVESTMENT_GOLD_BUY,
  ROUTE_INVESTMENT_GOLD_DASHBOARD,
  ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT,
  ROUTE_INVESTMENT_GOLD_SILVER_REVIEW,
  ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS,
  ROUTE_INVESTMENT_SAXO_DEPOSIT,
  ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW,
  ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS,
  ROUTE_INVESTMENT_SAXO_PRICEPLAN,
  ROUTE_INVESTMENT_SILVER_BUY_SELL,
  ROUTE_INVESTMENT_SILVER_DASHBOARD,
  ROUTE_SAXO_ONBOARDING,
  ROUTE_SAXO_SURVEY,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { investmentRouteMap } from './routes'
import CommonTransferFlow from './screens/CommonTransferFlow'
import CommonWebViewScreen from './screens/CommonWebViewScreen'
import GlobalStockDashboardScreen from './screens/GlobalStockDashboardScreen'
import GlobalStockOnboardingScreen from './screens/GlobalStockOnboardingScreen'
import InvestmentDetailsScreen from './screens/InvestmentDetailsScreen'
import InvestmentEmptyListScreen from './screens/InvestmentEmptyListScreen'
import InvestmentSelectAccountScreen from './screens/InvestmentSelectAccountScreen'
import { GoldDashboardScreen, SilverDashboardScreen } from './screens/metalDashboards'
import {
  GoldSilverReviewScreen,
  GoldSilverSuccessScreen,
  SaxoDepositReviewScreen,
  SaxoDepositSuccessScreen,
} from './screens/orderScreens'
import SaxoPricePlanScreen from './screens/SaxoPricePlanScreen'
import SaxoSurveyScreen from './screens/SaxoSurveyScreen'

export default stack(investmentRouteMap, {
  [ROUTE_INVESTMENT_EMPTY_LISTVIEW]: InvestmentEmptyListScreen,
  [ROUTE_INVESTMENT_DETAILS_SCREEN]: InvestmentDetailsScreen,
  [ROUTE_INVESTMENT_GOLD_DASHBOARD]: GoldDashboardScreen,
  [ROUTE_INVESTMENT_SILVER_DASHBOARD]: SilverDashboardScreen,
  [ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD]: GlobalStockDashboardScreen,
  [ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT]: InvestmentSelectAccountScreen,
  [ROUTE_INVESTMENT_GOLD_BUY]: CommonTransferFlow,
  [ROUTE_INVESTMENT_SILVER_BUY_SELL]: CommonTransferFlow,
  [ROUTE_INVESTMENT_GOLD_SILVER_REVIEW]: GoldSilverReviewScreen,
  [ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS]: GoldSilverSuccessScreen,
  [ROUTE_INVESTMENT_SAXO_DEPOSIT]: CommonTransferFlow,
  [ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW]: SaxoDepositReviewScreen,
  [ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS]: SaxoDepositSuccessScreen,
  [ROUTE_SAXO_ONBOARDING]: GlobalStockOnboardingScreen,
  [ROUTE_SAXO_SURVEY]: SaxoSurveyScreen,
  [ROUTE_INVESTMENT_SAXO_PRICEPLAN]: SaxoPricePlanScreen,
  [ROUTE_COMMON_WEBVIEW]: CommonWebViewScreen,
})
