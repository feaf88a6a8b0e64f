import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ReadPaper } from '../documents/state'
import type { PortfolioPolicy } from '../shared/state'

export const motorClaimRoutes = journey('signedIn', () => import('./MotorClaimStack'), {
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST]: screen({
    entry: true,
    needs: ActionKeys.INSURANCE_ONBOARDING_MOTOR,
    hub: true,
  }),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_EDIT]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CAR_IMAGES_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION]: screen(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_TAB]: screen<{ policy: PortfolioPolicy }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_DETAILS]: screen(),
})
