import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Postponement } from './state'

/** The bank's decision on the postponement. */
type Answered = { answer: Postponement }

export const postponementRoutes = journey('signedIn', () => import('./PostponementStack'), {
  [names.ROUTE_LOANS_POSTPONEMENT_VERIFICATION]: screen<{ productDetails?: { loanAccNo?: string } }>(),
  [names.ROUTE_LOANS_POSTPONEMENT_APPLY]: screen<Answered & { accountNumber: string }>(),
  [names.ROUTE_LOANS_POSTPONEMENT_TNC]: screen<{ onAgree: () => void }>(),
  [names.ROUTE_LOANS_POSTPONEMENT_FUNDS]: screen<Answered>(),
  [names.ROUTE_LOANS_POSTPONEMENT_DECLINE]: screen<Answered>(),
  [names.ROUTE_LOANS_POSTPONEMENT_SUCCESS]: screen<Answered>(),
})
