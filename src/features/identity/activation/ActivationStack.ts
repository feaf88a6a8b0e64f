import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { activationRoutes } from './routes'
import ActivationQuestionsScreen from './screens/ActivationQuestionsScreen'
import PostLoginPassportUploadScreen from './screens/PostLoginPassportUploadScreen'
import PostLoginUploadSuccessScreen from './screens/PostLoginUploadSuccessScreen'
import PostLoginVisaUploadScreen from './screens/PostLoginVisaUploadScreen'
import RequiredDocumentsRouterScreen from './screens/RequiredDocumentsRouterScreen'
import SponsorshipDocumentsUploadScreen from './screens/SponsorshipDocumentsUploadScreen'

export default stack(activationRoutes, {
  [names.ROUTE_ACTIVATION_QUESTIONS]: ActivationQuestionsScreen,
  [names.ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION]: RequiredDocumentsRouterScreen,
  [names.ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT]: PostLoginPassportUploadScreen,
  [names.ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA]: PostLoginVisaUploadScreen,
  [names.ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_SPONSORSHIP_DOCUMENT]: SponsorshipDocumentsUploadScreen,
  [names.ROUTE_POST_LOGIN_UPLOAD_SUCCESS]: PostLoginUploadSuccessScreen,
})
