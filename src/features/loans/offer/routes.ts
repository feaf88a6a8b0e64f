import {
  ROUTE_LOANS_AFFORDABILITY_ASSESSMENT,
  ROUTE_LOANS_CONFIGURE_OFFER,
  ROUTE_LOANS_EMI_CALENDAR,
  ROUTE_LOANS_KEYFACTSHEET,
  ROUTE_LOANS_LOAN_CALCULATOR,
  ROUTE_LOANS_LOAN_DETAIL,
  ROUTE_LOANS_LOAN_SCHEDULE,
  ROUTE_LOANS_TNC,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CalendarMonth } from './calculateLoan'
import type { DocumentTypes } from './documents'
import type { LoanChoice, ScheduleEntry } from './types'

const step = { shared: true }

export const loanOfferRoutes = journey('always', () => import('./LoanOfferStack'), {
  [ROUTE_LOANS_CONFIGURE_OFFER]: screen(step),
  [ROUTE_LOANS_LOAN_CALCULATOR]: screen(step),
  [ROUTE_LOANS_EMI_CALENDAR]: screen<{
    onSelect?: (date: string) => void
    date?: string
    calendarList?: CalendarMonth[]
  }>(step),
  [ROUTE_LOANS_LOAN_SCHEDULE]: screen<{ loanSchedule: ScheduleEntry[] }>(step),
  [ROUTE_LOANS_LOAN_DETAIL]: screen<{ choice: LoanChoice }>(step),
  [ROUTE_LOANS_TNC]: screen<{ types?: DocumentTypes }>(step),
  [ROUTE_LOANS_KEYFACTSHEET]: screen<{ types?: DocumentTypes }>(step),
  [ROUTE_LOANS_AFFORDABILITY_ASSESSMENT]: screen<{
    salary: number
    currentMonthlyPayment: number
    approxEMI: number
    ammountLeftForExpenditure: number
  }>(step),
})
