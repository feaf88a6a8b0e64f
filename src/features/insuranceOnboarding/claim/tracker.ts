import type { KeyIn } from '@/core/i18n/textKeys'
const StatusTracker = {
  PENDING_REGISTRATION: 'pendingReg',
  UNDER_PROCESS: 'underProcess',
  REPAIR_COMPLETED: 'repairComplete',
  VEHICLE_DELIVERED: 'vehicleDelivered',
} as const

const UnderClaimTracker = {
  AWAITING_ESTIMATE: 'awaitingEstimate',
  ESTIMATE_COMPLETED: 'estimateComplete',
  UNIT_WITH_CUSTOMER: 'unitWith',
  SURVEYED: 'surveyed',
  TOTAL_LOSS: 'lpoTotal',
  AWAIT_TPI_APPROVAL: 'awaitTpi',
}

const mainStages = Object.values(StatusTracker)
/** A total loss is paid for instead of repaired. */
export const mainStagesOf = (status = '') =>
  status.startsWith('TOTAL_LOSS') ? [...mainStages.slice(0, 2), 'lossSettled'] : mainStages
export const subStages = Object.values(UnderClaimTracker)

type CLAIM_STATUS_CODE = keyof typeof StatusTracker | keyof typeof UnderClaimTracker

/** Statuses without a stage of their own, and the stage that is shown for them. */
const shownAs: Record<string, CLAIM_STATUS_CODE | undefined> = {
  IN_PROGRESS: 'PENDING_REGISTRATION',
  SUBMITTED: 'PENDING_REGISTRATION',
  LPO_ISSUED: 'TOTAL_LOSS',
  SETTLED: 'VEHICLE_DELIVERED',
  TOTAL_LOSS_SETTLED: 'VEHICLE_DELIVERED',
}

/** The position of a status among the main stages, and among the stages within "under process". */
export function stagesOf(status = '') {
  const code = shownAs[status] ?? status
  const sub = Object.keys(UnderClaimTracker).indexOf(code)
  return { main: sub >= 0 ? 1 : Math.max(0, Object.keys(StatusTracker).indexOf(code)), sub: Math.max(0, sub) }
}

type StatusKey = KeyIn<'codes.insuranceOnboarding.motorClaim.status'>
/** The statuses that are explained: the text keys of each name and of its explanation. */
export const trackerDetails: Partial<Record<StatusKey, StatusKey>> = {
  pending: 'pendingDetail',
  estimate: 'estimateDetail',
  unit: 'unitDetail',
  surveyed: 'surveyedDetail',
  lpoIssue: 'lpoIssueDetail',
  repairCompleted: 'repairDetail',
  vehicleDelivered: 'vehicleDetail',
  totalLoss: 'totalLossDetail',
  awaitLoss: 'awaitLossDetail',
  lossSettled: 'lossSettledDetail',
}

export const CLAIM_STATUS = {
  IN_PROGRESS: 'In Progress',
  PENDING_REGISTRATION: 'Pending registration',
  UNDER_PROCESS: 'Under process',
  REPAIR_COMPLETED: 'Repair Completed',
  SETTLED: 'Settled',
}

const { IN_PROGRESS, ...ofMainStages } = CLAIM_STATUS

/** The short name of a claim's status. */
export const claimStatusOf = (status: string) =>
  status === 'IN_PROGRESS' ? IN_PROGRESS : Object.values(ofMainStages)[stagesOf(status).main]
