import {
  ROUTE_AUTHORIZATION_APPROVAL_REJECTION,
  ROUTE_AUTHORIZATION_ERROR_SCREEN,
  ROUTE_DIGITAL_AUTHORIZATION,
  ROUTE_PDF_VIEWER_SCREEN,
  ROUTE_SUITABILITY_MATRIX_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { digitalAuthorizationRoutes } from './routes'
import AuthorizationApprovalRejectionScreen from './screens/AuthorizationApprovalRejectionScreen'
import AuthorizationErrorScreen from './screens/AuthorizationErrorScreen'
import DigitalAuthorizationScreen from './screens/DigitalAuthorizationScreen'
import PdfViewerScreen from './screens/PdfViewerScreen'
import SuitabilityMatrixScreen from './screens/SuitabilityMatrixScreen'

export default stack(digitalAuthorizationRoutes, {
  [ROUTE_DIGITAL_AUTHORIZATION]: DigitalAuthorizationScreen,
  [ROUTE_PDF_VIEWER_SCREEN]: PdfViewerScreen,
  [ROUTE_SUITABILITY_MATRIX_SCREEN]: SuitabilityMatrixScreen,
  [ROUTE_AUTHORIZATION_APPROVAL_REJECTION]: AuthorizationApprovalRejectionScreen,
  [ROUTE_AUTHORIZATION_ERROR_SCREEN]: AuthorizationErrorScreen,
})
