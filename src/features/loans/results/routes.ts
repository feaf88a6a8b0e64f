import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { LoanFigures } from '../offer/calculateLoan'
import type { Issuance } from '../offer/types'

/** Translated texts. */
export type ResultTexts = {
  heading?: string
  message?: string
  p1?: string
  p2?: string
  p3?: string
  variant?: 'error' | 'success' | 'inProgress'
}
export type Rejection = ResultTexts & { btnText?: string }

/** A paid-out loan, with texts on what happens next. */
export type IssuedLoan = Issuance &
  Pick<LoanFigures, 'balanceAmount' | 'approxEMI' | 'startDate'> & { comments: string[] }

const ending = { shared: true }

export const loanResultRoutes = journey('always', () => import('./LoanResultsStack'), {
  [names.ROUTE_LOANS_GENERIC_SUCCESS]: screen<ResultTexts & { showFeedback?: boolean }>(ending),
  [names.ROUTE_LOANS_OZA_CONFIRMATION]: screen<{ data?: { loanAmount?: string; currentAccount?: string } }>(ending),
  [names.ROUTE_LOANS_CONFIRMATION]: screen<IssuedLoan>(ending),
  [names.ROUTE_LOANS_GENERIC_REJECTION]: screen<Rejection>(ending),
  [names.ROUTE_LOANS_LOCATION_PERMISSION_REJECTION]: screen<ResultTexts>(ending),
  [names.ROUTE_KYC_REQUIRED_SCREEN]: screen(ending),
  [names.ROUTE_DEBT_CONSOLIDATION_SCREEN]: screen(ending),
})
