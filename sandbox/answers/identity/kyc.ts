/*
 * Answers the periodic update of a customer's KYC profile, for the customer and for joint holders.
 * Documents are read or filed against a holder first, then a submission is checked as a whole,
 * written into the profile and passed to review. The review sets the holder's tracker and, through
 * settleReminder, the reminder shared by all holders of the customer. Tax declarations can also be
 * read and saved on their own, with the same check as in an update.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { CrsDeclaration, Declarations } from '../../../src/features/identity/declarations/state'
import type { BankProfile, KycReading } from '../../../src/features/identity/kyc/profile'
import type { companies, KycReceipt } from '../../../src/features/identity/kyc/state'
import type { SowDetails, Thresholds } from '../../../src/features/identity/kyc/wealth/state'
import { answers, assumed, controls, type CustomerRequest, refuse } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { kycOf } from '../../bank/kyc'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { documentShown, readingOf } from '../../bank/specimens'
import { recognitionFields } from './readings'
import type { Fields } from '../../http/fields'
import { dueOf, type Holder, holderOf, holdersOf, inDays, renewId } from './records'

/**
 * Decides whether reading an Emirates ID also yields sponsor, profession, place and date of issue.
 */
const cardKind = controls.choice('Emirates ID in a KYC update', ['Carries the residence data', 'Is an older card'])
/**
 * The code of a company follows from its place, from '101' for the first to '109' for the last, so
 * inserting a name shifts the codes after it.
 */
const COMPANIES = [
  'Al Noor Hospital Group',
  'Barari Construction',
  'Dunes Hospitality',
  'Falcon Logistics',
  'Gulf Pearl Airways',
  'Khaleej Telecom',
  'Marsa Trading',
  'Oasis Schools',
  'Sahel Motors',
]

/**
 * Picks the holder a request is about by the profileId in its query. Without one, this is the same
 * lookup as for the customer's own profile.
 */
const holderIn = ({ bank, customer, query }: CustomerRequest<never>) => holderOf(bank, customer, query.profileId)

const recordOf = ({ profile: { name, crsDetails, ...profile } }: Holder): BankProfile => ({
  ...profile,
  ...assumed({ name, crsDetails }),
})

answers.on('GET', Endpoints.KYC_FETCH_CUSTOMER_PROFILE, [], ({ bank, customer }): BankProfile => {
  const own = holderOf(bank, customer)
  // The first holder is the customer, who is already the main record.
  const joint = holdersOf(customer).slice(1)
  return { ...recordOf(own), jointProfiles: joint.length ? joint.map(recordOf) : undefined }
})

answers.on(
  'GET',
  Endpoints.KYC_LIST_OF_COMPANIES,
  [],
  (): ResponseOf<typeof companies> => ({
    companyList: COMPANIES.map((companyName, at) => ({ companyName, companyCode: String(101 + at) })),
  }),
)

answers.on('POST', Endpoints.KYC_UPLOAD_DOC_OCR, [], (request): KycReading => {
  const { bank, customer, body } = request
  body.only(...recognitionFields, 'visaSponsorDoc?')
  const { profile } = holderIn(request)
  const isSponsors = body.flag('visaSponsorDoc')
  // Only the customer's own document can be compared with the facts the bank holds. Documents of a
  // sponsor or a joint holder skip the check below.
  const isOwn = !isSponsors && profile.id === customer.facts.cif
  const shown = documentShown(request, isOwn ? undefined : isSponsors ? 45 : 38)
  if (isOwn && shown.holder.emiratesId !== customer.facts.emiratesId)
    refuse('INVALID_REQUEST', 'This is somebody else’s document.', {
      errorDetails: 'This is somebody else’s document.',
    })

  const { sponsor, profession, place_of_issue, issue_date, expiry_date, birth_date, ...read } = readingOf(shown)
  // A holder's name and nationality come from the profile, so the reading agrees with the person
  // being updated. A sponsor has no profile here, so the document supplies both.
  const name_front = isSponsors ? read.name_front : profile.name
  const person = {
    name_front,
    expiry_date,
    birth_date,
    gender: read.gender === 'F' ? 'Female' : 'Male',
    nationalityCode: isSponsors ? shown.holder.nationality : profile.nationality,
  }
  const residence = { sponsor, profession, place_of_issue, issue_date }
  // The meaning of identity_number depends on the type: passport number, visa number or Emirates
  // ID number. Any type other than the two named is treated as an Emirates ID.
  const type = body.text('documentType')
  if (type === 'Passport') return { ...person, issue_date, identity_number: read.passport_number }
  if (type === 'Residence Visa') return { name_front, expiry_date, ...residence, identity_number: read.visa_number }
  return { ...person, ...(cardKind(bank) !== 'Is an older card' && residence), identity_number: read.identity_number }
})

answers.on('POST', Endpoints.KYC_EDIT_DOCUMENT, [], (request): void => {
  request.body.assumed('documentKey', 'editedOCRData')
  request.body.record('editedOCRData').text('identity_number')
  holderIn(request).files.add(`Correction of ${request.body.text('documentKey')}`)
})

answers.on('POST', Endpoints.KYC_ADDRESS_PROOF_SUBMIT, [], (request): void => {
  const { body } = request
  body.only('documentType', 'documentName', 'file')
  body.file('file')
  // Proofs of wealth are filed under their own name, everything else under the fixed key that the
  // submission looks for.
  holderIn(request).files.add(body.text('documentType') === 'SOW' ? body.text('documentName') : 'ADDRESSPROOF')
})

answers.on('POST', Endpoints.KYC_DELETE_FILE, [], (request): void => {
  request.body.assumed('documentType', 'documentName')
  // Removes by name, so a proof of address goes only if the name sent is 'ADDRESSPROOF'.
  holderIn(request).files.delete(request.body.text('documentName'))
})

answers.on(
  'GET',
  Endpoints.SOW_THRESHOLD,
  [],
  (): Thresholds => ({
    goldNetWealth: 5_000_000,
    pvtNetWealth: 15_000_000,
    goldTotalAssets: 300_000,
    pvtTotalAssets: 1_000_000,
    realEstate: 3_000_000,
    others: 1_000_000,
  }),
)

answers.on(
  'GET',
  Endpoints.SOW_DETAILS,
  ['id'],
  ({ bank, customer, params }): SowDetails => assumed(holderOf(bank, customer, params.id).sow ?? {}),
)

/**
 * Checks a tax declaration, either sent alone or as part of an update. An entry needs a reason
 * only if it has no tax number.
 */
function declarationIn(body: Fields) {
  body.text('countryOfBirth')
  const countries = body
    .list('crsList')
    .map((entry) => [entry.text('country'), entry.text('tin', '') || entry.text('reason')])
  // The answer 'Y' needs at least one country and any other answer needs none. 'N' with one
  // country compares false with true and is refused.
  if ((body.text('taxResidency') === 'Y') !== countries.length > 0)
    refuse('INVALID_REQUEST', 'The tax countries contradict the answer.')
  return body.all as CrsDeclaration
}

/** Checks an update, and returns the changes to the profile. */
function changesIn(bank: Bank, body: Fields): Partial<BankProfile> {
  const status = body.number('employmentStatusCode')
  const isAbroad = body.text('uaeResident') === 'N'
  // Ordered by employment status, which counts from 1: status 2 gives 'SLF_NOR_NORM' for a
  // resident and 'IND_OTH_NRNR' for somebody abroad. Status 0 or 4 finds nothing and is refused.
  const kinds = isAbroad
    ? ['IND_SAL_NRNR', 'IND_OTH_NRNR', 'IND_EMP_UEMP']
    : ['IND_SAL_NORM', 'SLF_NOR_NORM', 'IND_EMP_UEMP']
  // Employer and company exclude each other, and the one that doesn't apply is blanked so that no
  // old name survives a change of status. The expiry dates are left out altogether when they don't
  // apply, as merging the result would otherwise overwrite the stored ones.
  return {
    customerIdentifier: kinds[status - 1] ?? refuse('INVALID_REQUEST', 'This is no employment status.'),
    riskLevel: body.text('riskLevel'),
    employerName: status === 1 ? body.text('companyName') : '',
    company: status === 2 ? body.text('companyName') : '',
    salary: body.number('salary'),
    annualIncome: body.number('annualIncome'),
    uaeResident: body.text('uaeResident'),
    addressDetails: body.record('addressForm').all,
    crsDetails: declarationIn(body.record('crsForm')),
    isSanctionsProvided: body.flag('isSanctionsProvided'),
    kycNextReviewDate: inDays(bank, 730),
    ...(isAbroad && { passportExpiryDate: body.text('passportIdExpiry') }),
    ...('emiratesId' in body.all && { nationalIdExpiry: body.text('emiratesIdExpiry') }),
  }
}

/**
 * Updates the reminder on the home once no holder's update is due. Without a category there is no banner, but the
 * profile links to the status.
 */
function settleReminder(bank: Bank, customer: Customer) {
  const profiles = holdersOf(customer).map(({ profile }) => profile)
  // One holder whose review falls within 90 days keeps the reminder as it is. A holder just
  // updated is due in 730 days and no longer holds it back.
  if (profiles.some(({ kycNextReviewDate }) => kycNextReviewDate! < inDays(bank, 90))) return
  const isAny = (...states: string[]) => profiles.some(({ statusTracker }) => states.includes(String(statusTracker)))
  const due = dueOf(customer)
  kycOf(customer).isExpired = false
  // Trouble with any holder's update comes first and replaces even an ID reminder. Otherwise an ID
  // reminder is left alone, because a KYC update doesn't settle it.
  if (isAny('AWAITING_INFORMATION', 'DECLINED'))
    due.status = { expiryType: 'KYC', category: 'A', kycExpiryDate: bank.clock() + 30 * DAY }
  else if (due.status.expiryType !== 'ID') due.status = isAny('IN_PROGRESS') ? { expiryType: 'KYC' } : {}
}

/** The back office reviews updates of high-risk customers; all others are accepted immediately. */
function review(bank: Bank, customer: Customer, { profile }: Holder) {
  // Builds the callback for an outcome without running it. The two calls below run theirs
  // immediately, while the back office gets its three to run later.
  const end = (step: string) => () => {
    profile.statusTracker = step
    settleReminder(bank, customer)
  }
  if (profile.riskLevel !== 'Level3') return end('UPDATED')()
  // The tracker is set before the question is asked; while it says IN_PROGRESS, KYC_SUBMIT turns
  // away another update for this holder.
  end('IN_PROGRESS')()
  bank.backOffice.ask('KYC update', customer, {
    Approve: end('UPDATED'),
    'Ask for documents': end('AWAITING_INFORMATION'),
    Decline: end('DECLINED'),
  })
}

/** The fields of an update. Some are optional, as a profile may lack them. */
const submitted = [
  'riskLevel',
  'salary?',
  'annualIncome?',
  'employmentStatusCode',
  'sourceOfWealth?',
  'highRiskBusiness?',
  'listOfHighRiskCompanies?',
  'uaeResident',
  'hasAddressProof',
  'pendingRequiredDocs',
  'companyName?',
  'companyCode',
  'passportId?',
  'passportIdExpiry?',
  'passportIdIssueDate?',
  'passportIssueCountry?',
  'emiratesId?',
  'emiratesIdExpiry?',
  'visaNumber?',
  'visaExpiryDate?',
  'visaIssueDate?',
  'visaIssuePlace?',
  'visaSponsor?',
  'visaProfession?',
  'addressForm',
  'crsForm',
  'sponsorDetails?',
  'isSanctionsProvided',
  // Only sent if the customer has corrected the address.
  'organizationAddress?',
]

answers.on('POST', Endpoints.KYC_SUBMIT, [], (request): KycReceipt => {
  const { bank, customer, body } = request
  body.only(...submitted)
  const holder = holderIn(request)
  if (holder.profile.statusTracker === 'IN_PROGRESS') refuse('INVALID_REQUEST', 'An update is being reviewed.')
  if (body.flag('hasAddressProof') && !holder.files.has('ADDRESSPROOF'))
    refuse('INVALID_REQUEST', 'The proof of address is missing.')
  // The changes are worked out in full before any is merged, so a refusal inside changesIn leaves
  // the profile untouched. The result is the holder's own profile object, not a copy.
  const profile = Object.assign(holder.profile, changesIn(bank, body))
  // An update without a source of wealth keeps the earlier one.
  Object.assign(holder, { sow: body.all.sourceOfWealth ?? holder.sow, submitted: body.all })
  // An update for a joint holder must not change the customer's own employer, salary or ID.
  if (profile.id === customer.facts.cif) {
    Object.assign(customer.facts, { employer: profile.employerName, salary: profile.salary })
    if ('emiratesId' in body.all) renewId(bank, customer)
  }
  // Comes last because settling the reminder reads the new review date.
  review(bank, customer, holder)
  return assumed({ referenceNumber: `KYC${String(bank.clock()).slice(-8)}` })
})

answers.on('GET', Endpoints.DECLARATIONS, [], ({ bank, customer }): Declarations => {
  const { crsDetails, kycNextReviewDate = '' } = holderOf(bank, customer).profile
  // A review date of today is not overdue yet, as the comparison is strict.
  return assumed({ crs: crsDetails, kycUpdateRequired: kycNextReviewDate < inDays(bank, 0) })
})

answers.on('POST', Endpoints.SAVE_CRS_DECLARATIONS, [], ({ bank, customer, body }): void => {
  body.assumed('taxResidency', 'countryOfBirth', 'crsList')
  body.assumed('taxResidency', 'countryOfBirth', 'crsList')
  // Replaces the declaration only; the next review date stays as it was.
  holderOf(bank, customer).profile.crsDetails = declarationIn(body)
})
