/*
 * Repeats the identity check of an existing customer. A confirmation must carry the customer's own
 * Emirates ID number and a matching portrait; it then updates the profile and renews the ID, and a
 * control on the bank's page decides which answer follows. Alternatively, customers declare
 * themselves non-resident.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ConfirmedIdentity } from '../../../src/features/identity/efrCheck/state'
import { answers, controls, refuse } from '../../answering'
import { media } from '../../media/serveMedia'
import { matchFace } from './face'
import { dueOf, holderOf, renewId } from './records'

// There are no animations for these pages, so the app shows its own picture.
media.data(/^kyc\/lottie\//, () => ({}))

const authority = controls.choice('Identity authority', [
  'Agrees with the bank',
  'Knows another sponsor',
  'Leaves it to the back office',
])

answers.on('POST', Endpoints.EFR_CHECK_CONFIRM_IDENTITY, [], (request): ConfirmedIdentity => {
  const { bank, customer, body } = request
  body.only('emiratesIdNumber', 'image', 'imageHash', 'eid', 'livenessChecks')
  // The stored number has dashes and the app's has none, so they are stripped before comparing.
  if (body.text('emiratesIdNumber') !== customer.facts.emiratesId.replaceAll('-', ''))
    refuse('DOC-VAULT-1221', 'This is another Emirates ID.')
  matchFace(request, body.text('imageHash'), 'DOC-VAULT-1224', 'DOC-VAULT-1226')
  const { profile } = holderOf(bank, customer)
  profile.efrStatus = 'SUCCESS'
  renewId(bank, customer)
  // Comes after the profile and the ID are updated, unlike the refusals above.
  if (authority(bank) === 'Leaves it to the back office') refuse('DOC-VAULT-1225', 'The identity is settled by hand.')
  const isOther = authority(bank) === 'Knows another sponsor'
  return {
    designation: profile.designation,
    visaSponsor: isOther ? 'Falcon Logistics' : profile.visaSponsorName,
    addressProofRequired: isOther,
  }
})

answers.on('POST', Endpoints.EFR_CHECK_DECLARE_NON_RESIDENT, [], ({ bank, customer, body }): void => {
  body.only('residencyStatus')
  const declaredNR = body.text('residencyStatus') === 'NR'
  holderOf(bank, customer).profile.declaredNR = declaredNR
  // Only a reminder about the ID is dropped; one about the KYC update stays.
  if (declaredNR && dueOf(customer).status.expiryType === 'ID') dueOf(customer).status = {}
})
