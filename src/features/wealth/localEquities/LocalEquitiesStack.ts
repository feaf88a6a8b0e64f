import {
  NAVIGATOR_LOCAL_EQUITIES_LANDING,
  ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN,
  ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION,
  ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN,
  ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN,
  ROUTE_LOCALEQUITIES_VS_CPRA_SCREEN,
  ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN,
  ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN,
  ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN,
  ROUTE_LOCAL_EQUITIES_DESCRIPTION,
  ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE,
  ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD,
  ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN,
  ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT,
  ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT,
  ROUTE_LOCAL_EQUITIES_START_TRADING,
  ROUTE_LOCAL_EQUITIES_TERMS_AND_CONDITION,
  ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { localEquitiesRoutes } from './routes'
import { LocalEquitiesSelectAccountScreen, LocalEquitiesTradeAccountScreen } from './screens/account'
import {
  LocalEquitiesDocumentUploadScreen,
  LocalEquitiesReviewDocumentScreen,
  LocalEquitiesUploadFailureScreen,
} from './screens/identity'
import { LocalEquitiesCustomerReviewScreen } from './screens/LocalEquitiesCustomerReviewScreen'
import { LocalEquitiesTermsScreen } from './screens/LocalEquitiesTermsScreen'
import {
  LocalEquitiesDescriptionScreen,
  LocalEquitiesLandingRouter,
  LocalEquitiesProgressScreen,
} from './screens/opening'
import {
  InsiderTraderDeclarationScreen,
  InsiderTraderQuestionnaireScreen,
  SecuritiesRiskProfileScreen,
} from './screens/questions'
import {
  LocalEquitiesConfirmationScreen,
  LocalEquitiesEligibilityErrorScreen,
  LocalEquitiesStartTradingScreen,
} from './screens/results'
import { LocalEquitiesElectronicSignatureScreen, LocalEquitiesSignatureScreen } from './screens/signature'

export default stack(localEquitiesRoutes, {
  [ROUTE_LOCAL_EQUITIES_DESCRIPTION]: LocalEquitiesDescriptionScreen,
  [ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD]: LocalEquitiesDocumentUploadScreen,
  [ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT]: LocalEquitiesReviewDocumentScreen,
  [NAVIGATOR_LOCAL_EQUITIES_LANDING]: LocalEquitiesLandingRouter,
  [ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN]: LocalEquitiesProgressScreen,
  [ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN]: LocalEquitiesEligibilityErrorScreen,
  [ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT]: LocalEquitiesTradeAccountScreen,
  [ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN]: InsiderTraderQuestionnaireScreen,
  [ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION]: InsiderTraderDeclarationScreen,
  [ROUTE_LOCALEQUITIES_VS_CPRA_SCREEN]: SecuritiesRiskProfileScreen,
  [ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT]: LocalEquitiesSelectAccountScreen,
  [ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN]: LocalEquitiesSignatureScreen,
  [ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN]: LocalEquitiesElectronicSignatureScreen,
  [ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN]: LocalEquitiesCustomerReviewScreen,
  [ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN]: LocalEquitiesConfirmationScreen,
  [ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE]: LocalEquitiesUploadFailureScreen,
  [ROUTE_LOCAL_EQUITIES_TERMS_AND_CONDITION]: LocalEquitiesTermsScreen,
  [ROUTE_LOCAL_EQUITIES_START_TRADING]: LocalEquitiesStartTradingScreen,
})
