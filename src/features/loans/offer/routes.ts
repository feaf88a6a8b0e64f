import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CalendarMonth } from './calculateLoan'
import type { DocumentTypes } from './documents'
import type { AcceptedLoan, LoanChoice, Promotion, ScheduleEntry } from './types'

const step = { shared: true }

export const loanOfferRoutes = journey('always', () => import('./LoanOfferStack'), {
  [names.ROUTE_LOANS_CONFIGURE_OFFER]: screen(step),
  [names.ROUTE_LOANS_LOAN_CALCULATOR]: screen<AcceptedLoan>(step),
  [names.ROUTE_LOANS_EMI_CALENDAR]: screen<{
    onSelect?: (date: string) => void
    date?: string
    calendarList?: CalendarMonth[]
  }>(step),
  [names.ROUTE_LOANS_LOAN_SCHEDULE]: screen<{ loanSchedule: ScheduleEntry[] }>(step),
  [names.ROUTE_LOANS_LOAN_DETAIL]: screen<{
    choice: LoanChoice
    /** Updates a promotion that was added on the calculator to its current terms; `null` removes an expired one. */
    onPromotion?: (promotion: Promotion | null) => void
  }>(step),
  [names.ROUTE_LOANS_TNC]: screen<{ types?: DocumentTypes }>(step),
  [names.ROUTE_LOANS_KEYFACTSHEET]: screen<{ types?: DocumentTypes }>(step),
  [names.ROUTE_LOANS_AFFORDABILITY_ASSESSMENT]: screen<{
    salary: number
    currentMonthlyPayment: number
    approxEMI: number
    ammountLeftForExpenditure: number
  }>(step),
})
