import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { HomeQuote, InsuredHome } from './state'

export type Quoted = {
  quoteId: string
  /** The details of the home, without the price, which the bank returns. */
  insured?: InsuredHome
  /** Whether the insurer has refused the helpers that the customer had added. Dropped once they change. */
  lacksHelpers?: boolean
}

export const homeInsuranceRoutes = journey('signedIn', () => import('./HomeInsuranceStack'), {
  [names.ROUTE_INSURANCE_HOME_NAVIGATOR]: names.ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_SELECTION,
  [names.ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_SELECTION]: screen({
    entry: true,
    needs: ActionKeys.INSURANCE_ONBOARDING_HOME,
  }),
  [names.ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE]: screen(),
  [names.ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE]: screen<{ selectedQuotation: HomeQuote }>(),
  [names.ROUTE_INSURANCE_HOME_CONTENT_BENEFITS]: screen(),
  [names.ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL]: screen(),
  [names.ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE]: screen(),
  [names.ROUTE_INSURANCE_HOME_RESIDENCY_STATUS]: screen(),
  [names.ROUTE_INSURANCE_HOME_PROPERTY_TYPE]: screen(),
  [names.ROUTE_INSURANCE_HOME_COVER_OPTION]: screen(),
  [names.ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS]: screen(),
  [names.ROUTE_INSURANCE_HOME_STRUCTURE_BUILDING_DETAIL]: screen(),
  [names.ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT]: screen(),
  [names.ROUTE_INSURANCE_HOME_SINGLE_CONTENT]: screen(),
  [names.ROUTE_INSURANCE_HOME_PERSONAL_BELONG_VALUE]: screen(),
  [names.ROUTE_INSURANCE_HOME_PERSONAL_BELONG_DESCRIPTION]: screen(),
  [names.ROUTE_INSURANCE_HOME_QUOTATION]: screen<Quoted>(),
  [names.ROUTE_INSURANCE_HOME_EXTRA_COVERAGE]: screen<Quoted & { count: number }>(),
  [names.ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS]: screen<Quoted>(),
  [names.ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY]: screen<Quoted>(),
})
