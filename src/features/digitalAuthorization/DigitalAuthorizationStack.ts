import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { digitalAuthorizationRoutes } from './routes'
import AuthorizationApprovalRejectionScreen from './screens/AuthorizationApprovalRejectionScreen'
import AuthorizationErrorScreen from './screens/AuthorizationErrorScreen'
import DigitalAuthorizationScreen from './screens/DigitalAuthorizationScreen'
import PdfViewerScreen from './screens/PdfViewerScreen'
import SuitabilityMatrixScreen from './screens/SuitabilityMatrixScreen'

export default stack(digitalAuthorizationRoutes, {
  [names.ROUTE_DIGITAL_AUTHORIZATION]: DigitalAuthorizationScreen,
  [names.ROUTE_PDF_VIEWER_SCREEN]: PdfViewerScreen,
  [names.ROUTE_SUITABILITY_MATRIX_SCREEN]: SuitabilityMatrixScreen,
  [names.ROUTE_AUTHORIZATION_APPROVAL_REJECTION]: AuthorizationApprovalRejectionScreen,
  [names.ROUTE_AUTHORIZATION_ERROR_SCREEN]: AuthorizationErrorScreen,
})
