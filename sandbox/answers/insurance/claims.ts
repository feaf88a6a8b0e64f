/*
 * Takes a motor claim from draft to delivered car. The draft and its status live in the
 * particulars of the policy, and the uploaded documents in a store keyed by claim number. The app
 * opens or changes the draft, uploads documents against its number and then submits it. Submission
 * sets `claimStatus`, after which `draftOf` no longer finds the claim and the back office moves it
 * on.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { MotorClaimProgress, Repairer } from '../../../src/features/insuranceOnboarding/claim/state'
import { answers, assumed, refuse, remember, whole, Whole } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { Customer, type Policy } from '../../bank/model'
import { dayOf } from '../../bank/statement'
import { nextNumber, particularsOf, policyNumbered } from './policies'

/** Motor claims: each policy can have a draft, which the back office processes once it is submitted. */

const NEEDED = ['POLICE_REPORT', 'EID', 'DRIVING_LICENCE', 'VEHICLE_REGISTRATION']

/** The documents uploaded for each claim: one entry per picture, with the kind of document. */
const documentsOf = remember((_customer: Customer) => new Map<number, string[]>())
/**
 * The empty list for an unknown claim isn't stored, so adding to it would be lost; the upload
 * route sets a new list instead.
 */
export const claimDocumentsOf = (customer: Customer, claimId = 0) => documentsOf(customer).get(claimId) ?? []

/**
 * Gives the policy's claim and creates it only if there is none. A second call therefore returns
 * the same object and uses up no number.
 */
export function openClaim(bank: Bank, customer: Customer, policy: Policy) {
  const { name, mobile, email } = customer.facts
  const particulars = particularsOf(policy)
  particulars.claim ??= {
    claimId: nextNumber(bank),
    policyNumber: policy.number,
    quoteId: particulars.quoteId,
    ownerDetailsResponse: { fullName: name, mobileNo: mobile, emailAddress: email },
  }
  return particulars.claim
}

/**
 * Returns the particulars and not the claim, because the status and the reference are written
 * beside the claim. A claim with a status counts as submitted and is refused.
 */
function draftOf(customer: Customer, claimId: number) {
  const particulars = customer.policies
    .map(particularsOf)
    .find(({ claim, claimStatus }) => claim?.claimId === claimId && !claimStatus)
  return particulars ?? refuse('INVALID_REQUEST', 'There is no such claim to complete.')
}

/** The claim without the fields that only the list of policies returns. */
function shown(claim: MotorClaimProgress): MotorClaimProgress {
  // The fields named here go out unchanged. The rest pass through `assumed`, and the second spread
  // puts the plain values back over its result.
  const { claimId, quoteId, ownerDetailsResponse, repairerType, garageName, garageLocation, driver, dependent } = claim
  const { policyNumber: _, resumeRouteId: __, cancelJourney: ___, ...more } = claim
  return {
    ...assumed(more),
    ...{ claimId, quoteId, ownerDetailsResponse, repairerType, garageName, garageLocation, driver, dependent },
  }
}

// A missing `claimId` becomes NaN, which equals no number, so the request is refused.
answers.on(
  'GET',
  Endpoints.MOTOR_CLAIM_DETAILS,
  [],
  ({ customer, query }): Whole<MotorClaimProgress> => whole(shown(draftOf(customer, Number(query.claimId)).claim!)),
)

answers.on('POST', Endpoints.MOTOR_CLAIM_DETAILS, [], ({ bank, customer, body }): Whole<MotorClaimProgress> => {
  body.assumed(
    ...['claimId', 'policyNumber', 'cancelJourney', 'resumeRouteId', 'quoteId?', 'ownerDetailsResponse?'],
    ...['repairerType?', 'garageName?', 'garageLocation?', 'driver?', 'dependent?'],
    ...['causeOfLoss?', 'countryOfAccident?', 'emirateOfAccident?', 'accidentDate?', 'policeReportNumber?', 'fault?'],
    ...['driverDetailsResponseDto?', 'vehicleDetailsResponseDto?'],
  )
  const policy = policyNumbered(customer, body.text('policyNumber'))
  // One claim per policy: once it has a status, no further draft can be opened on it.
  if (particularsOf(policy).claimStatus) refuse('INVALID_REQUEST', 'This policy has a claim already.')
  const claim = openClaim(bank, customer, policy)
  const { claimId } = claim
  // The app may send 0 for a draft whose number it doesn't know yet. With a draft numbered 41,
  // both 0 and 41 pass and 42 is refused.
  if (![0, claimId].includes(body.number('claimId'))) refuse('INVALID_REQUEST', 'This claim is another policy’s.')
  // Merges into the stored draft, so fields that aren't sent keep their earlier values. `claimId`
  // is put back last, because a 0 from the body would otherwise replace the number and the draft
  // couldn't be found again.
  return whole(shown(Object.assign(claim, body.all, { claimId })))
})

answers.on('GET', Endpoints.MOTOR_CLAIM_REPAIRERS, [], ({ query }): Whole<Repairer[]> => {
  const names =
    query.repairerType === 'AGENCY'
      ? ['Sahel Motors', 'Falcon Automotive', 'Oryx Cars']
      : ['Al Marsa Garage', 'Desert Star Auto Care']
  // Each later name has one city fewer: the first has three, the second Dubai and Abu Dhabi, the
  // third Dubai alone.
  return whole(
    names.map((name, at) => assumed({ name, locations: ['Dubai', 'Abu Dhabi', 'Sharjah'].slice(0, 3 - at) })),
  )
})

answers.on(
  'POST',
  `${Endpoints.MOTOR_CLAIM_DOCUMENTS}/claimId/documents`,
  ['claimId'],
  ({ customer, params, body }): void => {
    body.only('documentType', 'frontDocument', 'backDocument?')
    const claimId = Number(params.claimId)
    // Called for its refusal alone: documents can be added to an open draft but not to a submitted
    // claim.
    draftOf(customer, claimId)
    body.file('frontDocument')
    // Adds the kind once per uploaded file, so an Emirates ID with two sides adds `EID` twice.
    documentsOf(customer).set(claimId, [
      ...claimDocumentsOf(customer, claimId),
      ...body.uploads().map(() => body.text('documentType')),
    ])
  },
)

answers.on(
  'POST',
  Endpoints.MOTOR_CLAIM_SAVE,
  [],
  ({ bank, customer, body }): Whole<{ claimReferenceNumber: string }> => {
    body.only('claimId')
    const claimId = body.number('claimId')
    const draft = draftOf(customer, claimId)
    // Each kind must occur at least once; repeats and the order of uploads don't matter.
    if (!NEEDED.every((kind) => claimDocumentsOf(customer, claimId).includes(kind)))
      refuse('INVALID_REQUEST', 'A document is missing.')
    const claimReferenceNumber = `CL${claimId}`
    // Sets the first status and leaves the rest to a back office task, whose action calls this
    // again with a shorter list. The six statuses below thus make five tasks, and the last one
    // asks for nothing more.
    const moveOn = ([claimStatus, next, ...rest]: string[]) => {
      draft.claimStatus = claimStatus
      if (next)
        bank.backOffice.ask(`Motor claim ${claimReferenceNumber}`, customer, {
          'Move on': () => moveOn([next, ...rest]),
        })
    }
    // The reference is stored before the first status, so a claim with a status has one.
    Object.assign(draft, { claimReferenceNumber, claimSubmittedDate: dayOf(bank.clock()) })
    moveOn([
      'PENDING_REGISTRATION',
      'AWAITING_ESTIMATE',
      'SURVEYED',
      'LPO_ISSUED',
      'REPAIR_COMPLETED',
      'VEHICLE_DELIVERED',
    ])
    return whole({ claimReferenceNumber })
  },
)
