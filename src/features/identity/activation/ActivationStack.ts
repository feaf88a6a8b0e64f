import {
  ROUTE_ACTIVATION_QUESTIONS,
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT,
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_SPONSORSHIP_DOCUMENT,
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA,
  ROUTE_POST_LOGIN_UPLOAD_SUCCESS,
  ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { activationRoutes } from './routes'
import { QuestionnaireScreen } from './screens/QuestionnaireScreen'
import {
  PostLoginPassportUploadScreen,
  PostLoginUploadSuccessScreen,
  PostLoginVisaUploadScreen,
  RequiredDocumentsRouterScreen,
  SponsorshipDocumentsUploadScreen,
} from './screens/documentScreens'

export default stack(activationRoutes, {
  [ROUTE_ACTIVATION_QUESTIONS]: QuestionnaireScreen,
  [ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION]: RequiredDocumentsRouterScreen,
  [ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT]: PostLoginPassportUploadScreen,
  [ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA]: PostLoginVisaUploadScreen,
  [ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_SPONSORSHIP_DOCUMENT]: SponsorshipDocumentsUploadScreen,
  [ROUTE_POST_LOGIN_UPLOAD_SUCCESS]: PostLoginUploadSuccessScreen,
})
