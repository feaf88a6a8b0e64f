import './texts'
import { CommonMessageScreen } from '@/core/components'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { docVaultRoutes } from './routes'
import DocumentDetailsScreen from './screens/DocumentDetailsScreen'
import DocumentFullScreen from './screens/DocumentFullScreen'
import DocumentHistoryDetailsScreen from './screens/DocumentHistoryDetailsScreen'
import DocumentUploadScreen from './screens/DocumentUploadScreen'
import ProfileDocumentsScreen from './screens/ProfileDocumentsScreen'
import ReviewDocumentScreen from './screens/ReviewDocumentScreen'

export default stack(docVaultRoutes, {
  [names.ROUTE_DOCUMENTS]: ProfileDocumentsScreen,
  [names.ROUTE_DOCUMENT_DETAILS]: DocumentDetailsScreen,
  [names.ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS]: DocumentHistoryDetailsScreen,
  [names.ROUTE_DOCUMENT_FULL_SCREEN_REVIEW]: DocumentFullScreen,
  [names.ROUTE_DOCUMENT_UPLOAD]: DocumentUploadScreen,
  [names.ROUTE_REVIEW_DOCUMENT]: ReviewDocumentScreen,
  [names.ROUTE_DOCUMENT_UPLOAD_SUCCESS]: CommonMessageScreen,
})
