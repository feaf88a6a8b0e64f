import { CommonMessageScreen } from '@/core/components'
import {
  ROUTE_DOCUMENT_DETAILS,
  ROUTE_DOCUMENT_FULL_SCREEN_REVIEW,
  ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS,
  ROUTE_DOCUMENT_UPLOAD,
  ROUTE_DOCUMENT_UPLOAD_SUCCESS,
  ROUTE_DOCUMENTS,
  ROUTE_REVIEW_DOCUMENT,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { docVaultRoutes } from './routes'
import DocumentDetailsScreen from './screens/DocumentDetailsScreen'
import DocumentFullScreen from './screens/DocumentFullScreen'
import DocumentHistoryDetailsScreen from './screens/DocumentHistoryDetailsScreen'
import DocumentUploadScreen from './screens/DocumentUploadScreen'
import ProfileDocumentsScreen from './screens/ProfileDocumentsScreen'
import ReviewDocumentScreen from './screens/ReviewDocumentScreen'

export default stack(docVaultRoutes, {
  [ROUTE_DOCUMENTS]: ProfileDocumentsScreen,
  [ROUTE_DOCUMENT_DETAILS]: DocumentDetailsScreen,
  [ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS]: DocumentHistoryDetailsScreen,
  [ROUTE_DOCUMENT_FULL_SCREEN_REVIEW]: DocumentFullScreen,
  [ROUTE_DOCUMENT_UPLOAD]: DocumentUploadScreen,
  [ROUTE_REVIEW_DOCUMENT]: ReviewDocumentScreen,
  [ROUTE_DOCUMENT_UPLOAD_SUCCESS]: CommonMessageScreen,
})
