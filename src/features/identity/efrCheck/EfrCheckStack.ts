import {
  ROUTE_EFR_CHECK,
  ROUTE_EFR_CHECK_DOC_UPLOAD_OCR,
  ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW,
  ROUTE_EFR_CHECK_ERROR_SCREEN,
  ROUTE_EFR_CHECK_IDENTITY_VERIFICATION,
  ROUTE_EFR_CHECK_INFO_DETAILS,
  ROUTE_EFR_CHECK_KYC,
  ROUTE_EFR_CHECK_LIVELINESS_RESULT,
  ROUTE_EFR_CHECK_LIVELINESS_START,
  ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { efrCheckRoutes } from './routes'
import {
  EfrCheckDocUploadOcrReviewScreen,
  EfrCheckDocUploadOcrScreen,
  EfrCheckIdentityVerificationScreen,
  EfrCheckLivenessStartScreen,
} from './screens/checkScreens'
import { EfrCheckInfoDetailsScreen, EfrCheckKycPendingScreen, EfrCheckLandingScreen } from './screens/entryScreens'
import {
  EfrCheckErrorScreen,
  EfrCheckLivenessResultScreen,
  EfrCheckNonResidentDetailsScreen,
} from './screens/resultScreens'

export default stack(efrCheckRoutes, {
  [ROUTE_EFR_CHECK]: EfrCheckLandingScreen,
  [ROUTE_EFR_CHECK_KYC]: EfrCheckKycPendingScreen,
  [ROUTE_EFR_CHECK_INFO_DETAILS]: EfrCheckInfoDetailsScreen,
  [ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS]: EfrCheckNonResidentDetailsScreen,
  [ROUTE_EFR_CHECK_IDENTITY_VERIFICATION]: EfrCheckIdentityVerificationScreen,
  [ROUTE_EFR_CHECK_LIVELINESS_START]: EfrCheckLivenessStartScreen,
  [ROUTE_EFR_CHECK_DOC_UPLOAD_OCR]: EfrCheckDocUploadOcrScreen,
  [ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW]: EfrCheckDocUploadOcrReviewScreen,
  [ROUTE_EFR_CHECK_LIVELINESS_RESULT]: EfrCheckLivenessResultScreen,
  [ROUTE_EFR_CHECK_ERROR_SCREEN]: EfrCheckErrorScreen,
})
