import type { Summary } from '@/core/journey/summary'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Receipt } from '../shared/state'
import type { CertificateGroup, CertificateOrder } from './state'

/** With `encashItemData` the steps encash that group, otherwise they buy certificates. */
type Errand = { encashItemData?: CertificateGroup }

export const casaTavrinorRouteMap = journey('signedIn', () => import('./CertificatesStack'), {
  [names.ROUTE_CASA_VALIDATE_USER_VTC_STATUS]: screen({ entry: true, needs: ActionKeys.VELMORATAVINOR_VIEW }),
  [names.ROUTE_CASA_TAVRINOR_CERTIFICATE]: screen({ needs: ActionKeys.VELMORATAVINOR_APPLY }),
  [names.ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES]: screen(),
  [names.ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES]: screen<{ item?: CertificateGroup }>(),
  [names.ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE]: screen<Errand>(),
  [names.ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE]: screen<Errand & CertificateOrder>(),
  [names.ROUTE_CASA_TAVRINOR_SUCCESS]: screen<Receipt & { isEncashJourney?: boolean; summary?: Summary }>(),
})
