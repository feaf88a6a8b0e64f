import './texts'
import '@/features/products/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { investmentRouteMap } from './routes'
import CommonTransferFlow from './screens/CommonTransferFlow'
import CommonWebViewScreen from './screens/CommonWebViewScreen'
import GlobalStockDashboardScreen from './screens/GlobalStockDashboardScreen'
import GlobalStockOnboardingScreen from './screens/GlobalStockOnboardingScreen'
import GoldDashboardScreen from './screens/GoldDashboardScreen'
import GoldSilverReviewScreen from './screens/GoldSilverReviewScreen'
import GoldSilverSuccessScreen from './screens/GoldSilverSuccessScreen'
import InvestmentDetailsScreen from './screens/InvestmentDetailsScreen'
import InvestmentEmptyListScreen from './screens/InvestmentEmptyListScreen'
import InvestmentSelectAccountScreen from './screens/InvestmentSelectAccountScreen'
import SaxoDepositReviewScreen from './screens/SaxoDepositReviewScreen'
import SaxoDepositSuccessScreen from './screens/SaxoDepositSuccessScreen'
import SaxoPricePlanScreen from './screens/SaxoPricePlanScreen'
import SaxoSurveyScreen from './screens/SaxoSurveyScreen'
import SilverDashboardScreen from './screens/SilverDashboardScreen'

export default stack(investmentRouteMap, {
  [names.ROUTE_INVESTMENT_EMPTY_LISTVIEW]: InvestmentEmptyListScreen,
  [names.ROUTE_INVESTMENT_DETAILS_SCREEN]: InvestmentDetailsScreen,
  [names.ROUTE_INVESTMENT_GOLD_DASHBOARD]: GoldDashboardScreen,
  [names.ROUTE_INVESTMENT_SILVER_DASHBOARD]: SilverDashboardScreen,
  [names.ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD]: GlobalStockDashboardScreen,
  [names.ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT]: InvestmentSelectAccountScreen,
  [names.ROUTE_INVESTMENT_GOLD_BUY]: CommonTransferFlow,
  [names.ROUTE_INVESTMENT_SILVER_BUY_SELL]: CommonTransferFlow,
  [names.ROUTE_INVESTMENT_GOLD_SILVER_REVIEW]: GoldSilverReviewScreen,
  [names.ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS]: GoldSilverSuccessScreen,
  [names.ROUTE_INVESTMENT_SAXO_DEPOSIT]: CommonTransferFlow,
  [names.ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW]: SaxoDepositReviewScreen,
  [names.ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS]: SaxoDepositSuccessScreen,
  [names.ROUTE_SAXO_ONBOARDING]: GlobalStockOnboardingScreen,
  [names.ROUTE_SAXO_SURVEY]: SaxoSurveyScreen,
  [names.ROUTE_INVESTMENT_SAXO_PRICEPLAN]: SaxoPricePlanScreen,
  [names.ROUTE_COMMON_WEBVIEW]: CommonWebViewScreen,
})
