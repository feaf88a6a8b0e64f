import {
  ROUTE_INSURANCE_FAILURE_MESSAGE,
  ROUTE_INSURANCE_HOME_CONFIRMATION,
  ROUTE_INSURANCE_HOME_FAILURE_MESSAGE,
  ROUTE_INSURANCE_MOTOR_KFS,
  ROUTE_INSURANCE_ONBOARDING_CI_KFS,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI,
  ROUTE_INSURANCE_ONBOARDING_ERROR,
  ROUTE_INSURANCE_ONBOARDING_HOME_CONFIRM,
  ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_TI_KFS,
  ROUTE_INSURANCE_PET_PDF,
  ROUTE_INSURANCE_PET_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export type Confirmation = {
  policyData: { product: string; premium?: number }
  policyNumber?: string
  transactionReference?: string
  paymentOptionType?: string
  /** In place of the usual heading, text and closing note. */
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

/** The pages that all insurance journeys open or end on. */
export const insuranceResultRoutes = journey('signedIn', () => import('./InsuranceResultsStack'), {
  [ROUTE_INSURANCE_MOTOR_KFS]: screen<{ uri: string }>({ shared: true }),
  [ROUTE_INSURANCE_PET_PDF]: screen<{ uri: string }>({ shared: true }),
  [ROUTE_INSURANCE_ONBOARDING_TI_KFS]: screen<{ uri: string }>({ shared: true }),
  [ROUTE_INSURANCE_ONBOARDING_CI_KFS]: screen<{ uri: string }>({ shared: true }),
  [ROUTE_INSURANCE_ONBOARDING_ERROR]: screen({ shared: true }),
  [ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR]: screen<Confirmation>(),
  [ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI]: screen<Confirmation>(),
  [ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI]: screen<Confirmation>(),
  [ROUTE_INSURANCE_HOME_CONFIRMATION]: screen<Confirmation>(),
  [ROUTE_INSURANCE_ONBOARDING_HOME_CONFIRM]: ROUTE_INSURANCE_HOME_CONFIRMATION,
  [ROUTE_INSURANCE_PET_SUCCESS]: screen<PurchaseSuccess>(),
  [ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN]: screen<Confirmation>(),
  [ROUTE_INSURANCE_FAILURE_MESSAGE]: screen<{ heading: string; subHeading: string }>(),
  [ROUTE_INSURANCE_HOME_FAILURE_MESSAGE]: screen<{ tailorMade: boolean }>(),
})
