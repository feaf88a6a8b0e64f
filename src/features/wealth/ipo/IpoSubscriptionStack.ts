import './texts'
import '../localEquities/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { ipoSubscriptionRoutes } from './routes'
import IpoAccountScreen from './screens/IpoAccountScreen'
import IpoInvestmentDetailsScreen from './screens/IpoInvestmentDetailsScreen'
import IpoAssociatedRiskScreen from './screens/IpoAssociatedRiskScreen'
import IpoConfirmationScreen from './screens/IpoConfirmationScreen'
import IpoDeclarationScreen from './screens/IpoDeclarationScreen'
import IpoEligibilityErrorScreen from './screens/IpoEligibilityErrorScreen'
import IpoImaDocumentScreen from './screens/IpoImaDocumentScreen'
import IpoLeverageDocumentScreen from './screens/IpoLeverageDocumentScreen'
import IpoLeverageScreen from './screens/IpoLeverageScreen'
import IpoNinScreen from './screens/IpoNinScreen'
import IpoNoNinScreen from './screens/IpoNoNinScreen'
import IpoSelectionScreen from './screens/IpoSelectionScreen'
import IpoPdfViewScreen from './screens/IpoPdfViewScreen'
import IpoReviewScreen from './screens/IpoReviewScreen'
import IpoTrancheScreen from './screens/IpoTrancheScreen'

export default stack(ipoSubscriptionRoutes, {
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_IPO]: IpoSelectionScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_LEVERAGE]: IpoLeverageScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK]: IpoAssociatedRiskScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS]: IpoNoNinScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_NIN]: IpoNinScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_TRANCHE_SELECTION]: IpoTrancheScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS]: IpoInvestmentDetailsScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_SELECT_ACCOUNT]: IpoAccountScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_IMADOCUMENT]: IpoImaDocumentScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT]: IpoLeverageDocumentScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_REVIEW]: IpoReviewScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_CONFIRMATION]: IpoConfirmationScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN]: IpoEligibilityErrorScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_VIEW_PDF]: IpoPdfViewScreen,
  [names.ROUTE_IPO_SUBSCRIPTION_DECLARATION]: IpoDeclarationScreen,
})
