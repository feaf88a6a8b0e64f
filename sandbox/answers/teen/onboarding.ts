/*
 * Answers the requests with which a parent opens an account for a child, from the offer up to the
 * child's login. The state is one record per parent, held by `childOfferOf`, whose `application`
 * gains fields step by step: number and email, scanned document, confirmation, tax details, child.
 * Later handlers fetch it through `applicationOf`, naming the field that an earlier step must have
 * written, so requests out of order are refused. A child admitted without a login is found again
 * through `unfinishedOf`, which lets an abandoned application be taken up again.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { AccountInfo } from '../../../src/features/identity/onboarding/state'
import type { OcrResult } from '../../../src/features/identity/shared/documents'
import { answers, assumed, type CustomerRequest, refuse, remember } from '../../answering'
import { giveCredentials } from '../../bank/applicants'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { documentShown, readingOf, type ShownDocument } from '../../bank/specimens'
import { readSecrets } from '../../crypto/keys'
import { childrenSeen } from '../identity/face'
import { dueOf } from '../identity/records'
import { admitChild, childrenOf, primaryOf } from './family'
import { mayOpenForChild } from './parent'

/** A customer opens an account for a child. Each step requires the previous one. */

type Application = {
  mobile: string
  email: string
  document?: ShownDocument
  isConfirmed?: boolean
  tax?: Record<string, unknown>
  child?: Customer
}

/**
 * Handlers change the returned object in place, so this relies on getting the same record for the
 * same parent each time.
 */
export const childOfferOf = remember((_parent: Customer): { isDeclined: boolean; application?: Application } => ({
  isDeclined: false,
}))

answers.on('GET', Endpoints.OZA_PIM_NOT_INTERESTED, [], ({ customer }): boolean => childOfferOf(customer).isDeclined)
answers.on('POST', Endpoints.OZA_PIM_NOT_INTERESTED, [], ({ customer, body }): void => {
  body.only()
  childOfferOf(customer).isDeclined = true
})

/**
 * Tests the needed field for truth, not for presence: `isConfirmed: false`, as set by a fresh
 * scan, counts as missing just like `undefined`. It checks a single field, so a step with two
 * preconditions calls it twice.
 */
function applicationOf({ customer }: CustomerRequest, needs?: keyof Application) {
  const { application } = childOfferOf(customer)
  return application && (!needs || application[needs])
    ? application
    : refuse('INVALID_REQUEST', 'A step of the application is missing.')
}

/** Children whose account was opened without a login. The next application continues with them. */
const unfinishedOf = (bank: Bank, parent: Customer) =>
  childrenOf(bank, parent).filter(({ access }) => !access.registered)

/** The customers whose mobile number and Emirates ID the child can't have. */
const otherCustomers = (bank: Bank, parent: Customer) =>
  bank.customers.filter((one) => !unfinishedOf(bank, parent).includes(one))

// Starting again replaces the whole application, so a document, confirmation, tax details or child
// from an earlier attempt no longer count.
answers.on('POST', Endpoints.OZA_PIM_INITIATE, [], ({ bank, customer, body }): { appRefId: string } => {
  body.assumed('mobileNumber', 'emailId')
  if (!mayOpenForChild(customer) || dueOf(customer).status.expiryType)
    refuse('E_OZA_PIM_ELIGIBILITY_CHECK', 'This customer opens no account for a child now.')
  const mobile = `971${body.text('mobileNumber')}`
  // The parent's own unfinished children are left out of this check. Otherwise a parent who
  // resumes would be refused because of the number given to that child the first time.
  if (otherCustomers(bank, customer).some(({ facts }) => facts.mobile === mobile))
    refuse('E_JOURNEY_REGESTED_MOBILE_MISMATCH', 'A customer has this number.')
  childOfferOf(customer).application = { mobile, email: body.text('emailId').toLowerCase() }
  // The reference is made from the last seven digits: 971501234567 gives PM1234567.
  return assumed({ appRefId: `PM${mobile.slice(-7)}` })
})

answers.on('POST', Endpoints.OZA_PIM_SEND_OCR_ENDPOINT, [], (request): OcrResult => {
  const { bank, customer } = request
  const application = applicationOf(request)
  // A document with its own holder for each child.
  const finished = childrenOf(bank, customer).length - unfinishedOf(bank, customer).length
  // The token counts the children who have a login, not all children. With two children of whom
  // one is unfinished it ends in "child 1", the same as when that second child was first scanned,
  // so resuming asks for the same document.
  const document = documentShown({ ...request, applicant: { token: `${customer.facts.cif} child ${finished}` } }, 14)
  // A new scan withdraws the confirmation, so the new document must pass the checks of the next
  // step before tax details or an account are accepted.
  Object.assign(application, { document, isConfirmed: false })
  return { properties: readingOf(document) }
})

answers.on('POST', Endpoints.OZA_PIM_CONFIRM_OCR_ENDPOINT, [], (request): void => {
  request.body.assumed('appRefId', 'eidNumber')
  const application = applicationOf(request, 'document')
  // The assertion holds because `applicationOf` has just refused an application without a
  // document.
  const { holder, age, isExpired } = application.document!
  if (request.body.text('eidNumber') !== holder.emiratesId) refuse('INVALID_REQUEST', 'This is another Emirates ID.')
  // Ages 12 to 17 pass, both ends included.
  if (age < 12) refuse('E_UNDER_12', 'The holder is too young.')
  if (age > 17) refuse('E_ABOVE_17', 'The holder is of age.')
  if (isExpired) refuse('E_INVALID_OCR_EID_EXPIRED', 'The document has expired.')
  // As with the mobile number, an unfinished child of this parent may come back with the same
  // Emirates ID.
  if (otherCustomers(request.bank, request.customer).some(({ facts }) => facts.emiratesId === holder.emiratesId))
    refuse('E_JOURNEY_ACCOUNT_ALREADY_EXIST', 'The holder is a customer already.')
  application.isConfirmed = true
})

answers.on('POST', Endpoints.OZA_PIM_TAX_DETAILS_ENDPOINT, [], (request): void => {
  const { applicant, body } = request
  body.only('crsDetailsDto', 'fatcaDetailsDto', 'remittanceCountryList', 'sourceOfFunds?')
  const application = applicationOf(request, 'isConfirmed')
  // The face check is recorded elsewhere, under the Emirates ID, so a check made for another child
  // does not count for this document.
  if (!childrenSeen(applicant).has(application.document!.holder.emiratesId))
    refuse('INVALID_REQUEST', 'The face check is missing.')
  body.record('crsDetailsDto').text('countryOfBirth')
  application.tax = body.all
})

/**
 * The list is split at any white space, including the line break, and the question mark stays part
 * of its name as the mark of an optional field.
 */
const ACCOUNT_FIELDS = `nameOnPassport debitCardName sourceBranchId sourceBranch purposeOfAccountOpening?
  industriesApplicable area deviceId doNotCall deliveryAddressType addressDetailsDto`.split(/\s+/)

answers.on('POST', Endpoints.OZA_PIM_ACCOUNT_CREATE_ENDPOINT, [], (request): AccountInfo => {
  const { bank, customer, body } = request
  body.only(...ACCOUNT_FIELDS)
  // Both calls are needed. Tax details survive a new scan, so their presence alone does not show
  // that the present document was confirmed.
  applicationOf(request, 'isConfirmed')
  const application = applicationOf(request, 'tax')
  const { mobile, email, document } = application
  const { holder } = document!
  // Creates at most one child per application: a repeated request keeps the child already set.
  // Failing that, an unfinished child with this Emirates ID is taken over, and only then is a new
  // one admitted.
  application.child ??=
    unfinishedOf(bank, customer).find(({ facts }) => facts.emiratesId === holder.emiratesId) ??
    admitChild(bank, customer, { ...holder, mobile, email, city: body.text('area') })
  const { number, iban } = primaryOf(application.child)
  return { accountNo: number, iban, efrJourneyFlow: holder.nationality === 'AE' ? 'STP' : 'POST_LOGIN' }
})

answers.on('POST', Endpoints.OZA_PIM_CREATE_CREDENTIALS_ENDPOINT, [], (request): { signup: string } => {
  const { bank, body } = request
  body.only('userId', 'encAesKey', 'password')
  // The last of the decrypted values is the password. If nothing can be read or it is empty, the
  // answer is a normal result saying `Failed`, not a refusal, and no credentials are given.
  const password = readSecrets(body.text('encAesKey'), body.text('password'))?.at(-1)
  if (!password) return { signup: 'Failed' }
  giveCredentials(bank, applicationOf(request, 'child').child!, { userName: body.text('userId'), password })
  return { signup: 'Success' }
})
