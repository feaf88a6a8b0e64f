import { ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'

/** Back to the upload, which starts again from what the bank holds. */
export const restartUpload = (navigation: Navigation) =>
  navigation.popTo(ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD, { restartedAt: Date.now() })
