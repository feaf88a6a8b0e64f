import {
  ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK,
  ROUTE_IPO_SUBSCRIPTION_CONFIRMATION,
  ROUTE_IPO_SUBSCRIPTION_DECLARATION,
  ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN,
  ROUTE_IPO_SUBSCRIPTION_IMADOCUMENT,
  ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS,
  ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT,
  ROUTE_IPO_SUBSCRIPTION_LEVERAGE_INVESTMENT_DETAILS,
  ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS,
  ROUTE_IPO_SUBSCRIPTION_REVIEW,
  ROUTE_IPO_SUBSCRIPTION_SELECT_ACCOUNT,
  ROUTE_IPO_SUBSCRIPTION_SELECT_IPO,
  ROUTE_IPO_SUBSCRIPTION_SELECT_LEVERAGE,
  ROUTE_IPO_SUBSCRIPTION_SELECT_NIN,
  ROUTE_IPO_SUBSCRIPTION_TRANCHE_SELECTION,
  ROUTE_IPO_SUBSCRIPTION_VIEW_PDF,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { ipoSubscriptionRoutes } from './routes'
import { IpoAssociatedRiskScreen, IpoLeverageScreen, IpoNoNinScreen } from './screens/beforeScreens'
import {
  IpoDeclarationScreen,
  IpoImaDocumentScreen,
  IpoLeverageDocumentScreen,
  IpoPdfViewScreen,
} from './screens/documentScreens'
import { IpoAccountScreen } from './screens/IpoAccountScreen'
import { IpoAmountScreen } from './screens/IpoAmountScreen'
import { IpoNinScreen } from './screens/IpoNinScreen'
import { IpoEligibilityErrorScreen, IpoOfferScreen } from './screens/IpoOfferScreen'
import { IpoConfirmationScreen, IpoReviewScreen } from './screens/IpoReviewScreen'
import { IpoTrancheScreen } from './screens/IpoTrancheScreen'

export default stack(ipoSubscriptionRoutes, {
  [ROUTE_IPO_SUBSCRIPTION_SELECT_IPO]: IpoOfferScreen,
  [ROUTE_IPO_SUBSCRIPTION_SELECT_LEVERAGE]: IpoLeverageScreen,
  [ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK]: IpoAssociatedRiskScreen,
  [ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS]: IpoNoNinScreen,
  [ROUTE_IPO_SUBSCRIPTION_SELECT_NIN]: IpoNinScreen,
  [ROUTE_IPO_SUBSCRIPTION_TRANCHE_SELECTION]: IpoTrancheScreen,
  [ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS]: IpoAmountScreen,
  [ROUTE_IPO_SUBSCRIPTION_LEVERAGE_INVESTMENT_DETAILS]: IpoAmountScreen,
  [ROUTE_IPO_SUBSCRIPTION_SELECT_ACCOUNT]: IpoAccountScreen,
  [ROUTE_IPO_SUBSCRIPTION_IMADOCUMENT]: IpoImaDocumentScreen,
  [ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT]: IpoLeverageDocumentScreen,
  [ROUTE_IPO_SUBSCRIPTION_REVIEW]: IpoReviewScreen,
  [ROUTE_IPO_SUBSCRIPTION_CONFIRMATION]: IpoConfirmationScreen,
  [ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN]: IpoEligibilityErrorScreen,
  [ROUTE_IPO_SUBSCRIPTION_VIEW_PDF]: IpoPdfViewScreen,
  [ROUTE_IPO_SUBSCRIPTION_DECLARATION]: IpoDeclarationScreen,
})
