import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ReadPaper } from '../documents/state'
import type { CoverAnswers } from './quoting'
import type { MotorQuote } from './state'

export const motorInsuranceRoutes = journey('signedIn', () => import('./MotorInsuranceStack'), {
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EXPLORE_JOURNEY]: screen({
    entry: true,
    needs: ActionKeys.INSURANCE_ONBOARDING_MOTOR,
    hub: true,
  }),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING]: screen(),
  /** Asks for the two consents first, unless `hasAgreed` is set. */
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN]: screen<{ hasAgreed?: boolean }>({
    entry: true,
    needs: ActionKeys.INSURANCE_ONBOARDING_MOTOR,
  }),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CUS_DETAILS]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_INSURANCE_DETAILS]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION]: screen<{ answers: CoverAnswers }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE]: screen<{ quote: MotorQuote }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION]: screen<{ quote: MotorQuote }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR]: screen<{
    hasInsurance: boolean
    isTcJourney?: boolean
    fromInsPortfolio?: boolean
  }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_DL]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_DL_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_DL_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_VR]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_VR_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_VR_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_RECEIPT_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_RECEIPT_INPUT]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT]: screen(),
})
