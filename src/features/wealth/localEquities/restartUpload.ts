import { ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'

/** Returns to the upload, which starts again with the document stored at the bank. */
export const restartUpload = (navigation: Navigation) =>
  navigation.popTo(ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD, { restartedAt: Date.now() })
