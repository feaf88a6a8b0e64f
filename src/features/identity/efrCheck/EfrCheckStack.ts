import './texts'
import '../faceCheck/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { efrCheckRoutes } from './routes'
import EfrCheckDocUploadOcrReviewScreen from './screens/EfrCheckDocUploadOcrReviewScreen'
import EfrCheckDocUploadOcrScreen from './screens/EfrCheckDocUploadOcrScreen'
import EfrCheckErrorScreen from './screens/EfrCheckErrorScreen'
import EfrCheckIdentityVerificationScreen from './screens/EfrCheckIdentityVerificationScreen'
import EfrCheckInfoDetailsScreen from './screens/EfrCheckInfoDetailsScreen'
import EfrCheckKycPendingScreen from './screens/EfrCheckKycPendingScreen'
import EfrCheckLandingScreen from './screens/EfrCheckLandingScreen'
import EfrCheckLivenessResultScreen from './screens/EfrCheckLivenessResultScreen'
import EfrCheckLivenessStartScreen from './screens/EfrCheckLivenessStartScreen'
import EfrCheckNonResidentDetailsScreen from './screens/EfrCheckNonResidentDetailsScreen'

export default stack(efrCheckRoutes, {
  [names.ROUTE_EFR_CHECK]: EfrCheckLandingScreen,
  [names.ROUTE_EFR_CHECK_KYC]: EfrCheckKycPendingScreen,
  [names.ROUTE_EFR_CHECK_INFO_DETAILS]: EfrCheckInfoDetailsScreen,
  [names.ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS]: EfrCheckNonResidentDetailsScreen,
  [names.ROUTE_EFR_CHECK_IDENTITY_VERIFICATION]: EfrCheckIdentityVerificationScreen,
  [names.ROUTE_EFR_CHECK_LIVELINESS_START]: EfrCheckLivenessStartScreen,
  [names.ROUTE_EFR_CHECK_DOC_UPLOAD_OCR]: EfrCheckDocUploadOcrScreen,
  [names.ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW]: EfrCheckDocUploadOcrReviewScreen,
  [names.ROUTE_EFR_CHECK_LIVELINESS_RESULT]: EfrCheckLivenessResultScreen,
  [names.ROUTE_EFR_CHECK_ERROR_SCREEN]: EfrCheckErrorScreen,
})
