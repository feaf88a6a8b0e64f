import { multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import type { Sides } from '../documents/state'
import { asList, customerPortfolio } from '../shared/state'

export type MotorClaimProgress = {
  /** 0 until the claim has been saved for the first time. */
  claimId?: number
  policyNumber?: string
  /** The quotation under which the car's documents are stored. */
  quoteId?: string
  resumeRouteId?: string
  /** True if the customer left while correcting a document. */
  cancelJourney?: boolean
  dependent?: boolean
  causeOfLoss?: string
  countryOfAccident?: string
  emirateOfAccident?: string
  accidentDate?: string
  driver?: string
  repairerType?: string
  garageName?: string
  garageLocation?: string
  ownerDetailsResponse?: { fullName?: string; mobileNo?: string; emailAddress?: string }
  policeReportNumber?: string
  fault?: string
  driverDetailsResponseDto?: { emiratesId?: string; licenseNumber?: string }
  vehicleDetailsResponseDto?: { plateCode?: string; plateNumber?: string }
}

export type Repairer = { name?: string; locations?: string[] }

export const saveMotorClaimJourney = defineAction<MotorClaimProgress>('SAVE_MOTOR_CLAIM_JOURNEY')

const readClaim = ({ claimId }: { claimId?: number }) => get(`${Endpoints.MOTOR_CLAIM_DETAILS}?claimId=${claimId}`)
export const motorClaimDetails = defineRead<{ claimId?: number }, MotorClaimProgress>(
  'MOTOR_CLAIM_DETAILS',
  readClaim,
  { whole: true },
)
export const motorClaimConclusion = defineRead<{ claimId?: number }, MotorClaimProgress>(
  'MOTOR_CLAIM_CONCLUSION',
  readClaim,
  { whole: true },
)

export const motorClaimProgress = defineOrder<MotorClaimProgress, MotorClaimProgress>(
  'MOTOR_CLAIM_PROGRESS',
  (claim) => post(Endpoints.MOTOR_CLAIM_DETAILS, claim),
  { whole: true, recordOf: ({ policyNumber }) => policyNumber, refreshes: [customerPortfolio, motorClaimConclusion] },
)

export const motorClaimRepairers = defineRead<string, Repairer[]>(
  'MOTOR_CLAIM_REPAIRERS',
  (type) => get(`${Endpoints.MOTOR_CLAIM_REPAIRERS}?repairerType=${type}`),
  asList,
)

export const motorClaimPostUpload = defineOrder<Sides & { claimId?: number; documentType: string }>(
  'MOTOR_CLAIM_POST_UPLOAD',
  ({ claimId, ...fields }) => post(`${Endpoints.MOTOR_CLAIM_DOCUMENTS}/${claimId}/documents`, multipart(fields)),
)

export const motorClaimSave = defineOrder<{ claimId?: number }, { claimReferenceNumber: string }>(
  'MOTOR_CLAIM_SAVE',
  (claim) => post(Endpoints.MOTOR_CLAIM_SAVE, claim),
  { whole: true, refreshes: [customerPortfolio] },
)
