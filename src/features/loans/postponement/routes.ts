import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const postponementRoutes = journey('signedIn', () => import('./PostponementStack'), {
  [names.ROUTE_LOANS_POSTPONEMENT_VERIFICATION]: screen<{ productDetails?: { loanAccNo?: string } }>(),
  [names.ROUTE_LOANS_POSTPONEMENT_APPLY]: screen<{ accountNumber: string }>(),
  [names.ROUTE_LOANS_POSTPONEMENT_TNC]: screen<{ onAgree: () => void }>(),
  [names.ROUTE_LOANS_POSTPONEMENT_FUNDS]: screen(),
  [names.ROUTE_LOANS_POSTPONEMENT_DECLINE]: screen(),
  [names.ROUTE_LOANS_POSTPONEMENT_SUCCESS]: screen(),
})
