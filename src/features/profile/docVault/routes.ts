import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import type { Multipart } from '@/core/files/multipart'
import {
  NAVIGATOR_DOC_VAULT,
  ROUTE_DOCUMENT_DETAILS,
  ROUTE_DOCUMENT_FULL_SCREEN_REVIEW,
  ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS,
  ROUTE_DOCUMENT_UPLOAD,
  ROUTE_DOCUMENT_UPLOAD_SUCCESS,
  ROUTE_DOCUMENTS,
  ROUTE_REVIEW_DOCUMENT,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { DocVaultTabs } from '@/core/utils/documents'
import type { DocumentFile, DocumentKind, OfHolder, PastUpload, VaultDocument } from './state'

export const docVaultRoutes = journey('signedIn', () => import('./DocVaultStack'), {
  [NAVIGATOR_DOC_VAULT]: ROUTE_DOCUMENTS,
  [ROUTE_DOCUMENTS]: screen<{
    selectedTab?: keyof typeof DocVaultTabs
    /** The name of what has just been uploaded. */
    showSuccessBanner?: string
    /** Given by a journey that can't go on: Back then leads to the home. */
    targetRoute?: string
  }>({ entry: true, hub: true }),
  [ROUTE_DOCUMENT_DETAILS]: screen<OfHolder & { document: VaultDocument; history: PastUpload[] }>(),
  [ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS]: screen<{ document: PastUpload }>(),
  [ROUTE_DOCUMENT_FULL_SCREEN_REVIEW]: screen<{ file: DocumentFile }>(),
  [ROUTE_DOCUMENT_UPLOAD]: screen<OfHolder & { uploadType?: DocumentKind }>(),
  [ROUTE_REVIEW_DOCUMENT]: screen<OfHolder & { documentKey: DocumentKind; form: Multipart }>(),
  [ROUTE_DOCUMENT_UPLOAD_SUCCESS]: screen<{ info: MessageScreenInfo }>(),
})
