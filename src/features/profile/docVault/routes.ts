import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import type { Multipart } from '@/core/files/multipart'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { DocVaultTabs } from '@/core/utils/documents'
import type { DocumentFile, DocumentKind, OfHolder, PastUpload, VaultDocument } from './state'

export const docVaultRoutes = journey('signedIn', () => import('./DocVaultStack'), {
  [names.NAVIGATOR_DOC_VAULT]: names.ROUTE_DOCUMENTS,
  [names.ROUTE_DOCUMENTS]: screen<{
    selectedTab?: keyof typeof DocVaultTabs
    /** The name of the document that was just uploaded. */
    showSuccessBanner?: string
    /** Set by a journey that can't continue. Back then leads to the home. */
    targetRoute?: string
  }>({ entry: true, needs: null, hub: true }),
  [names.ROUTE_DOCUMENT_DETAILS]: screen<OfHolder & { document: VaultDocument; history: PastUpload[] }>(),
  [names.ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS]: screen<{ document: PastUpload }>(),
  [names.ROUTE_DOCUMENT_FULL_SCREEN_REVIEW]: screen<{ file: DocumentFile }>(),
  [names.ROUTE_DOCUMENT_UPLOAD]: screen<OfHolder & { uploadType?: DocumentKind }>(),
  [names.ROUTE_REVIEW_DOCUMENT]: screen<OfHolder & { documentKey: DocumentKind; form: Multipart }>(),
  [names.ROUTE_DOCUMENT_UPLOAD_SUCCESS]: screen<{ info: MessageScreenInfo }>(),
})
