import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ReadPaper } from '../documents/state'
import type { MotorQuote } from '../motor/state'

export const motorRenewalRoutes = journey('signedIn', () => import('./MotorRenewalStack'), {
  [names.ROUTE_INSURANCE_MOTOR_RENEW_SELECT]: screen({ entry: true, needs: ActionKeys.INSURANCE_ONBOARDING_MOTOR }),
  [names.ROUTE_INSURANCE_MOTOR_RENEW]: screen<{ policyNumber: string; fromInsPortfolio?: boolean }>(),
  [names.ROUTE_INSURANCE_MOTOR_RENEW_QUOTE]: screen<{ quote: MotorQuote; isSimplified: boolean }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_CUS_DETAILS]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL]: screen(),
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR]: screen(),
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT]: screen(),
})
