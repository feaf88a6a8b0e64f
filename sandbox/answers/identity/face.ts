import { randomUUID } from 'node:crypto'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { confirmUserIdentity } from '../../../src/features/identity/faceCheck/state'
import type { SecretKey } from '../../../src/features/identity/faceCheck/liveness'
import { answers, controls, type OpenRequest, refuse, remember } from '../../answering'
import type { Applicant } from '../../bank/Bank'

/** The sandbox doesn't check faces: the outcome is chosen on the bank's page. */
const face = controls.choice('Face check', ['Passes', 'No face is seen', 'Doesn’t match', 'Doesn’t match, for good'])

const keys = remember((_applicant: Applicant) => new Set<string>())

/** The app's simulated SDK reads the outcome from `code`, and puts `value` into its portrait. */
function issueKey({ bank, applicant }: OpenRequest): SecretKey {
  const value = randomUUID()
  keys(applicant).add(value)
  return {
    code: face(bank) === 'No face is seen' ? 'NO_FACE' : 'FACE_SEEN',
    value,
    expiry: String(bank.clock() + 600_000),
  }
}

/** Refuses a portrait that doesn't match: with the code `soft` if the customer may retry, else with `hard`. */
export function matchFace({ bank, applicant }: OpenRequest, imageHash: string, soft: string, hard: string) {
  if (!keys(applicant).has(imageHash)) refuse('E_EFR_INPUT_VALIDATION_FAILED', 'This portrait is of no face check.')
  if (face(bank) === 'Doesn’t match') refuse(soft, 'The face does not match.')
  if (face(bank) === 'Doesn’t match, for good') refuse(hard, 'The face does not match.')
}

/** Checks the face of an applicant or a child, for the Emirates ID with this number. */
export function matchNewFace(request: OpenRequest, emiratesId?: string) {
  const { body } = request
  body.only('registrantNumber', 'faces', 'livenessChecks', 'nameOnPassport?', 'cardNumber?')
  body.list('faces')[0]?.only('data', 'dataHash', 'tag?')
  const number = body.text('registrantNumber')
  if (emiratesId && number !== emiratesId) refuse('E_EFR_INPUT_VALIDATION_FAILED', 'This is another Emirates ID.')
  matchFace(
    request,
    body.list('faces')[0]?.text('dataHash') ?? '',
    'E_EFR_LIVELINESS_NO_MATCH',
    'E_EFR_LIVELINESS_NO_MATCH_STOP',
  )
  return number
}

/** The Emirates ID numbers of the children whose faces a parent has scanned successfully. */
export const childrenSeen = remember((_parent: Applicant) => new Set<string>())

answers.open('GET', Endpoints.EFR_TEMPORART_SECRET_KEY, [], (request): SecretKey => issueKey(request))
for (const endpoint of [Endpoints.EFR_CHECK_TEMPORARY_SECRET_KEY, Endpoints.OZA_PIM_CHILD_TEMPORART_SECRET_KEY])
  answers.on('GET', endpoint, [], (request): SecretKey => issueKey(request))

answers.on(
  'POST',
  Endpoints.OZA_PIM_CHILD_ONBOARDING_CONFIRM_IDENTITY,
  [],
  (request): ResponseOf<typeof confirmUserIdentity> => {
    childrenSeen(request.applicant).add(matchNewFace(request))
    return { efrCustomerDetails: { placeOfBirth: 'Dubai' } }
  },
)
