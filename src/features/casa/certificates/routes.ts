import type { Summary } from '@/core/journey/summary'
import {
  ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES,
  ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES,
  ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_SUCCESS,
  ROUTE_CASA_VALIDATE_USER_VTC_STATUS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Receipt } from '../shared/state'
import type { CertificateGroup, CertificateOrder } from './state'

/** With a group the steps encash it; without one they buy. */
type Errand = { encashItemData?: CertificateGroup }

export const casaTavrinorRouteMap = journey('signedIn', () => import('./CertificatesStack'), {
  [ROUTE_CASA_VALIDATE_USER_VTC_STATUS]: screen({ entry: true }),
  [ROUTE_CASA_TAVRINOR_CERTIFICATE]: screen(),
  [ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES]: screen(),
  [ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES]: screen<{ item?: CertificateGroup }>(),
  [ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE]: screen<Errand>(),
  [ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE]: screen<Errand & CertificateOrder>(),
  [ROUTE_CASA_TAVRINOR_SUCCESS]: screen<Receipt & { isEncashJourney?: boolean; summary?: Summary }>(),
})
