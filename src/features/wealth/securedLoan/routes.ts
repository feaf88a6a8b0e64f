import {
  NAVIGATOR_WEALTH_LOMBARD,
  ROUTE_LEARN_THE_RISKS,
  ROUTE_LOMBARD_SECURITY_AGREEMENT,
  ROUTE_REVIEW_KEY_FACT,
  ROUTE_REVIEW_KEY_FACT_DOC,
  ROUTE_SECURE_LOAN_CONFIRMATION,
  ROUTE_SECURE_LOAN_FACILITY,
  ROUTE_SECURE_LOAN_TERMS_CONDITION,
  ROUTE_UNDERSTAND_PENAL_INTEREST,
  ROUTE_UNDERSTAND_THE_RISKS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Before sign-in it is a step of starting to invest. */
export const secureLoanRoutes = journey('always', () => import('./SecureLoanStack'), {
  [NAVIGATOR_WEALTH_LOMBARD]: ROUTE_SECURE_LOAN_FACILITY,
  [ROUTE_SECURE_LOAN_FACILITY]: screen({ entry: true }),
  [ROUTE_REVIEW_KEY_FACT]: screen(),
  [ROUTE_REVIEW_KEY_FACT_DOC]: screen(),
  [ROUTE_SECURE_LOAN_TERMS_CONDITION]: screen(),
  [ROUTE_LEARN_THE_RISKS]: screen(),
  [ROUTE_UNDERSTAND_THE_RISKS]: screen(),
  [ROUTE_UNDERSTAND_PENAL_INTEREST]: screen(),
  [ROUTE_LOMBARD_SECURITY_AGREEMENT]: screen(),
  [ROUTE_SECURE_LOAN_CONFIRMATION]: screen(),
})
