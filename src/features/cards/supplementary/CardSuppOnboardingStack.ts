import {
  ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR,
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT,
  ROUTE_CARD_SUPP_ONBOARDING_GENERIC_ERROR,
  ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION,
  ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE,
  ROUTE_CARD_SUPP_ONBOARDING_REVIEW,
  ROUTE_CARD_SUPP_ONBOARDING_SELECTION,
  ROUTE_CARD_SUPP_ONBOARDING_SUCCESS,
  ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardSuppOnboardingRoutes } from './routes'
import { SuppApplicantDetails, SuppReview } from './screens/applicant'
import { EIDUploadError, GenericError, OpenApplicationExistError, SuppSuccess, ThankYou } from './screens/ends'
import { EIDUpload, EIDUploadResult, PrimaryCardSelectionList, SuppCardProductPage } from './screens/steps'

export default stack(cardSuppOnboardingRoutes, {
  [ROUTE_CARD_SUPP_ONBOARDING_SELECTION]: PrimaryCardSelectionList,
  [ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE]: withGraphQLClient(SuppCardProductPage),
  [ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD]: EIDUpload,
  [ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT]: EIDUploadResult,
  [ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS]: SuppApplicantDetails,
  [ROUTE_CARD_SUPP_ONBOARDING_REVIEW]: SuppReview,
  [ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU]: ThankYou,
  [ROUTE_CARD_SUPP_ONBOARDING_SUCCESS]: SuppSuccess,
  [ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION]: OpenApplicationExistError,
  [ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR]: EIDUploadError,
  [ROUTE_CARD_SUPP_ONBOARDING_GENERIC_ERROR]: GenericError,
})
