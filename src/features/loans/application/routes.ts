import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Company, Profession, UaeBank } from './state'

export const loansJourneyRoutes = journey('signedIn', () => import('./LoansJourneyStack'), {
  [names.NAVIGATOR_LOANS_JOURNEY]: names.ROUTE_LOANS_WELCOME,
  [names.ROUTE_LOANS_WELCOME]: screen<{ journeyType?: string }>({ entry: true, needs: ActionKeys.PERSONAL_LOAN_VIEW }),
})

const step = { shared: true }

/** Shared by customers and applicants who are new to the bank. */
export const loanCaptureRoutes = journey('always', () => import('./LoanCaptureStack'), {
  [names.ROUTE_LOANS_INFO_DETAIL]: screen(step),
  [names.ROUTE_LOANS_PERSONAL_DETAIL]: screen(step),
  [names.ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE]: screen(step),
  [names.ROUTE_LOANS_EMPLOYMENT_SITUATION]: screen(step),
  [names.ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE]: screen<{ isEmployerChanged?: boolean }>(step),
  [names.ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE]: screen(step),
  [names.ROUTE_LOANS_REFERENCE_DETAIL]: screen(step),
  [names.ROUTE_COMPANY_LIST]: screen<{ onSelect: (company: Company) => void }>(step),
  [names.ROUTE_PROFESSION_LIST]: screen<{ onSelect: (profession: Profession) => void }>(step),
  [names.ROUTE_LOANS_BANK_LIST]: screen<{ onSelect: (bank: UaeBank) => void; excludeBankUaefts?: string }>(step),
})
