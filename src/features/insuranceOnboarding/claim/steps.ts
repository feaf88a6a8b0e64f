import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CAR_IMAGES_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import { COUNTRY_LIST } from './options'
import type { MotorClaimProgress } from './state'

/** The steps of a claim in order. A saved claim resumes on one of them. */
export const claimSteps: FreeRoute[] = [
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CAR_IMAGES_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION,
]

export const reachedIn = ({ resumeRouteId }: MotorClaimProgress) =>
  claimSteps.findIndex((step) => step === resumeRouteId)

/** Whether a correction has left this step without an answer or a document that it requires. */
function isLacking(step: FreeRoute, { driverDetailsResponseDto: driver, ...claim }: MotorClaimProgress) {
  const lacking: Partial<Record<FreeRoute, unknown>> = {
    [ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS]:
      claim.countryOfAccident === COUNTRY_LIST.UAE && !claim.emirateOfAccident,
    [ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS]:
      claim.repairerType && !(claim.garageName && claim.garageLocation),
    [ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT]: claim.fault && !claim.policeReportNumber,
    [ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD]: driver && !driver.emiratesId,
    [ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD]: driver && !driver.licenseNumber,
  }
  return Boolean(lacking[step])
}

/** Whether the step is still to be completed. */
export const isStepOpen = (step: FreeRoute, claim: MotorClaimProgress) =>
  claimSteps.indexOf(step) >= reachedIn(claim) || isLacking(step, claim)

const openStepFrom = (from: number, claim: MotorClaimProgress) =>
  claimSteps.slice(from).find((step) => isStepOpen(step, claim))!

/** The step after `done`: the furthest one reached, or an earlier one that a correction has made incomplete. */
export const claimStepAfter = (done: FreeRoute, claim: MotorClaimProgress) =>
  openStepFrom(claimSteps.indexOf(done) + 1, claim)

/** The step on which a saved claim resumes. */
export const claimStepLeft = (claim: MotorClaimProgress) => openStepFrom(0, claim)

/** Clears the document numbers when the driver changes. It doesn't matter who owns the car. */
export function correctedBy(changes: MotorClaimProgress, { driver }: MotorClaimProgress): MotorClaimProgress {
  const isOther = changes.driver !== undefined && driver !== undefined && changes.driver !== driver
  return isOther ? { ...changes, driverDetailsResponseDto: {} } : changes
}
