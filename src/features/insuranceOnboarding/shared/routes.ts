import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export type Confirmation = {
  policyData: { product: string; premium?: number }
  policyNumber?: string
  transactionReference?: string
  paymentOptionType?: string
  /** These replace the default heading, text and closing note. */
  congratulation?: string
  description?: string
  message?: string
  transactionReferenceText?: string
}

export type PurchaseSuccess = Pick<Confirmation, 'policyData' | 'policyNumber' | 'transactionReference'> & {
  description1: string
  description2: string
  animation: string
}

/** The pages on which all insurance journeys start or end. */
export const insuranceResultRoutes = journey('signedIn', () => import('./InsuranceResultsStack'), {
  [names.ROUTE_INSURANCE_MOTOR_KFS]: screen<{ uri: string }>({ shared: true }),
  [names.ROUTE_INSURANCE_PET_PDF]: screen<{ uri: string }>({ shared: true }),
  [names.ROUTE_INSURANCE_ONBOARDING_TI_KFS]: screen<{ uri: string }>({ shared: true }),
  [names.ROUTE_INSURANCE_ONBOARDING_CI_KFS]: screen<{ uri: string }>({ shared: true }),
  [names.ROUTE_INSURANCE_ONBOARDING_ERROR]: screen({ shared: true }),
  [names.ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR]: screen<Confirmation>(),
  [names.ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI]: screen<Confirmation>(),
  [names.ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI]: screen<Confirmation>(),
  [names.ROUTE_INSURANCE_HOME_CONFIRMATION]: screen<Confirmation>(),
  [names.ROUTE_INSURANCE_ONBOARDING_HOME_CONFIRM]: names.ROUTE_INSURANCE_HOME_CONFIRMATION,
  [names.ROUTE_INSURANCE_PET_SUCCESS]: screen<PurchaseSuccess>(),
  [names.ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN]: screen<Confirmation>(),
  [names.ROUTE_INSURANCE_FAILURE_MESSAGE]: screen<{ heading: string; subHeading: string }>(),
  [names.ROUTE_INSURANCE_HOME_FAILURE_MESSAGE]: screen<{ tailorMade: boolean }>(),
})
