import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { localEquitiesRoutes } from './routes'
import InsiderTraderDeclarationScreen from './screens/InsiderTraderDeclarationScreen'
import InsiderTraderQuestionnaireScreen from './screens/InsiderTraderQuestionnaireScreen'
import LocalEquitiesConfirmationScreen from './screens/LocalEquitiesConfirmationScreen'
import LocalEquitiesCustomerReviewScreen from './screens/LocalEquitiesCustomerReviewScreen'
import LocalEquitiesDescriptionScreen from './screens/LocalEquitiesDescriptionScreen'
import LocalEquitiesDocumentUploadScreen from './screens/LocalEquitiesDocumentUploadScreen'
import LocalEquitiesElectronicSignatureScreen from './screens/LocalEquitiesElectronicSignatureScreen'
import LocalEquitiesEligibilityErrorScreen from './screens/LocalEquitiesEligibilityErrorScreen'
import LocalEquitiesLandingRouter from './screens/LocalEquitiesLandingRouter'
import LocalEquitiesProgressScreen from './screens/LocalEquitiesProgressScreen'
import LocalEquitiesReviewDocumentScreen from './screens/LocalEquitiesReviewDocumentScreen'
import LocalEquitiesSelectAccountScreen from './screens/LocalEquitiesSelectAccountScreen'
import LocalEquitiesSignatureScreen from './screens/LocalEquitiesSignatureScreen'
import LocalEquitiesStartTradingScreen from './screens/LocalEquitiesStartTradingScreen'
import LocalEquitiesTermsScreen from './screens/LocalEquitiesTermsScreen'
import LocalEquitiesTradeAccountScreen from './screens/LocalEquitiesTradeAccountScreen'
import LocalEquitiesUploadFailureScreen from './screens/LocalEquitiesUploadFailureScreen'
import SecuritiesRiskProfileScreen from './screens/SecuritiesRiskProfileScreen'

export default stack(localEquitiesRoutes, {
  [names.ROUTE_LOCAL_EQUITIES_DESCRIPTION]: LocalEquitiesDescriptionScreen,
  [names.ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD]: LocalEquitiesDocumentUploadScreen,
  [names.ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT]: LocalEquitiesReviewDocumentScreen,
  [names.NAVIGATOR_LOCAL_EQUITIES_LANDING]: LocalEquitiesLandingRouter,
  [names.ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN]: LocalEquitiesProgressScreen,
  [names.ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN]: LocalEquitiesEligibilityErrorScreen,
  [names.ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT]: LocalEquitiesTradeAccountScreen,
  [names.ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN]: InsiderTraderQuestionnaireScreen,
  [names.ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION]: InsiderTraderDeclarationScreen,
  [names.ROUTE_LOCALEQUITIES_VS_CPRA_SCREEN]: SecuritiesRiskProfileScreen,
  [names.ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT]: LocalEquitiesSelectAccountScreen,
  [names.ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN]: LocalEquitiesSignatureScreen,
  [names.ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN]: LocalEquitiesElectronicSignatureScreen,
  [names.ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN]: LocalEquitiesCustomerReviewScreen,
  [names.ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN]: LocalEquitiesConfirmationScreen,
  [names.ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE]: LocalEquitiesUploadFailureScreen,
  [names.ROUTE_LOCAL_EQUITIES_TERMS_AND_CONDITION]: LocalEquitiesTermsScreen,
  [names.ROUTE_LOCAL_EQUITIES_START_TRADING]: LocalEquitiesStartTradingScreen,
})
