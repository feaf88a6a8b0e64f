import {
  ROUTE_LOANS_POSTPONEMENT_APPLY,
  ROUTE_LOANS_POSTPONEMENT_DECLINE,
  ROUTE_LOANS_POSTPONEMENT_FUNDS,
  ROUTE_LOANS_POSTPONEMENT_SUCCESS,
  ROUTE_LOANS_POSTPONEMENT_TNC,
  ROUTE_LOANS_POSTPONEMENT_VERIFICATION,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const postponementRoutes = journey('signedIn', () => import('./PostponementStack'), {
  [ROUTE_LOANS_POSTPONEMENT_VERIFICATION]: screen<{ productDetails?: { loanAccNo?: string } }>(),
  [ROUTE_LOANS_POSTPONEMENT_APPLY]: screen<{ accountNumber: string }>(),
  [ROUTE_LOANS_POSTPONEMENT_TNC]: screen<{ onAgree: () => void }>(),
  [ROUTE_LOANS_POSTPONEMENT_FUNDS]: screen(),
  [ROUTE_LOANS_POSTPONEMENT_DECLINE]: screen(),
  [ROUTE_LOANS_POSTPONEMENT_SUCCESS]: screen(),
})
