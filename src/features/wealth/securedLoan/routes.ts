import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Facility } from './state'

/** Before sign-in this is a step of starting to invest. */
export const secureLoanRoutes = journey('always', () => import('./SecureLoanStack'), {
  [names.NAVIGATOR_WEALTH_LOMBARD]: names.ROUTE_SECURE_LOAN_FACILITY,
  [names.ROUTE_SECURE_LOAN_FACILITY]: screen({ entry: true, needs: ActionKeys.INVESTMENT_SECURE_LOAN_VIEW }),
  [names.ROUTE_REVIEW_KEY_FACT]: screen(),
  [names.ROUTE_REVIEW_KEY_FACT_DOC]: screen(),
  [names.ROUTE_SECURE_LOAN_TERMS_CONDITION]: screen(),
  [names.ROUTE_LEARN_THE_RISKS]: screen(),
  [names.ROUTE_UNDERSTAND_THE_RISKS]: screen(),
  [names.ROUTE_UNDERSTAND_PENAL_INTEREST]: screen(),
  [names.ROUTE_LOMBARD_SECURITY_AGREEMENT]: screen(),
  [names.ROUTE_SECURE_LOAN_CONFIRMATION]: screen<{ facility: Facility }>(),
})
