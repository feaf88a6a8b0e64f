import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardSuppOnboardingRoutes } from './routes'
import EIDUploadError from './screens/EIDUploadError'
import EIDUploadResult from './screens/EIDUploadResult'
import GenericError from './screens/GenericError'
import OpenApplicationExistError from './screens/OpenApplicationExistError'
import PrimaryCardSelectionList from './screens/PrimaryCardSelectionList'
import SuppApplicantDetails from './screens/SuppApplicantDetails'
import SuppCardProductPage from './screens/SuppCardProductPage'
import SuppEIDUpload from './screens/SuppEIDUpload'
import SuppReview from './screens/SuppReview'
import SuppSuccess from './screens/SuppSuccess'
import ThankYou from './screens/ThankYou'

export default stack(cardSuppOnboardingRoutes, {
  [names.ROUTE_CARD_SUPP_ONBOARDING_SELECTION]: PrimaryCardSelectionList,
  [names.ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE]: withGraphQLClient(SuppCardProductPage),
  [names.ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD]: SuppEIDUpload,
  [names.ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT]: EIDUploadResult,
  [names.ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS]: SuppApplicantDetails,
  [names.ROUTE_CARD_SUPP_ONBOARDING_REVIEW]: SuppReview,
  [names.ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU]: ThankYou,
  [names.ROUTE_CARD_SUPP_ONBOARDING_SUCCESS]: SuppSuccess,
  [names.ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION]: OpenApplicationExistError,
  [names.ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR]: EIDUploadError,
  [names.ROUTE_CARD_SUPP_ONBOARDING_GENERIC_ERROR]: GenericError,
})
