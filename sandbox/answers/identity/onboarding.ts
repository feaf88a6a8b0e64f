/*
 * Takes somebody unknown to the bank from a mobile number to a customer with an account and
 * credentials. What is known before the code is proved belongs to the visit; afterwards an
 * application, kept by mobile number, collects the results of the steps. Handlers ask
 * applicationOf for the field an earlier step must have filled, and refuse without it. Creating
 * the account turns the collected data into a customer, a card and an activation, after which
 * credentials can be set. Several refusals and outcomes are chosen on the bank's page.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { confirmUserIdentity } from '../../../src/features/identity/faceCheck/state'
import type {
  AccountInfo,
  CodeAnswer,
  validateCustomerSalary,
  checkTadbeerEligibility,
} from '../../../src/features/identity/onboarding/state'
import type { OcrResult } from '../../../src/features/identity/shared/documents'
import { answers, assumed, controls, type OpenRequest, refuse, remember } from '../../answering'
import { admit, giveCredentials } from '../../bank/applicants'
import type { Applicant, Bank } from '../../bank/Bank'
import { cardProducts, issueCard, openAccount } from '../../bank/products'
import { checkNewcomer, documentShown, readingOf, type ShownDocument } from '../../bank/specimens'
import { readSecrets } from '../../crypto/keys'
import { firstAccounts } from '../opening/products'
import { beginActivation } from './activation'
import { matchNewFace } from './face'
import { propertiesOf, recognitionFields } from './readings'

/** The digital brand's onboarding. Each step requires the previous one. */

type Application = {
  appRefId: string
  mobile: string
  email: string
  /**
   * Belongs to the application and not to the visit, so a person who resumes later is still the
   * same applicant.
   */
  applicant: Applicant
  document?: ShownDocument
  /**
   * Holds for the current document only; a new scan sets it back.
   */
  isConfirmed?: boolean
  /**
   * Cleared by a new scan and also by each verified code, so resuming means showing one's face
   * again.
   */
  hasFace?: boolean
  work?: { employer: string; salary: number; isSponsored: boolean }
  /**
   * The codes last offered, which are the only ones that can be selected.
   */
  offered?: string[]
  product?: string
  tax?: Record<string, unknown>
  /**
   * Once set, asking for an account again returns this one.
   */
  account?: AccountInfo
}
/**
 * The contact is only claimed until the code is verified; the application appears with the proof.
 */
type Visit = { contact?: { mobile: string; email: string }; challengeToken?: string; application?: Application }

/** By mobile number. */
export const digitalApplications = remember((_bank: Bank) => new Map<string, Application>())
const visitOf = remember((_applicant: Applicant): Visit => ({}))

/**
 * Maps the choice on the bank's page to the flow that beginActivation receives. 'STP' is no flow
 * in its table, so nothing is owed. The keys must equal the labels of the control below, which are
 * used to look them up.
 */
const outcomes = {
  'Owes passport and visa': 'POST_LOGIN',
  'Owes the passport': 'POST_LOGIN_PASSPORT',
  'Owes the visa': 'POST_LOGIN_VISA',
  'Owes nothing': 'STP',
  'Must come to a branch': '',
}
const outcome = controls.choice('Applicant of the digital brand', [
  'Owes passport and visa',
  'Owes the passport',
  'Owes the visa',
  'Owes nothing',
  'Must come to a branch',
])

const ozaSimple = { code: 'CURBZ1', name: 'Oza Simple', arabicName: 'أوزا سيمبل' }

/**
 * Finds the visit's application and, if a field is named, insists that it is filled. The test is
 * for truth, so hasFace set to false counts as missing just like a face never shown.
 */
function applicationOf({ applicant }: OpenRequest, needs?: keyof Application) {
  const application =
    visitOf(applicant).application ?? refuse('INVALID_REQUEST', 'The mobile number must be proved first.')
  return !needs || application[needs] ? application : refuse('INVALID_REQUEST', 'A step of the application is missing.')
}

function sendCode({ bank, applicant }: OpenRequest) {
  const visit = visitOf(applicant)
  const { mobile } = visit.contact ?? refuse('INVALID_REQUEST', 'No code was sent before.')
  // A repeated code overwrites the token, so verification goes by the latest one sent.
  visit.challengeToken = bank.otp.send(mobile, 'Digital onboarding', 'ONBOARDING').challengeToken
}

answers.open('POST', Endpoints.EFR_GENERATE_OTP_ENDPOINT, [], (request): void => {
  const { applicant, body } = request
  body.only('mobileNumber', 'email', 'selectedProductCode', 'promoCode?', 'doNotCall')
  // With the prefix, 501234567 becomes 971501234567, the form compared with customers' numbers
  // below. Lower case keeps a resumed application from being missed over capitals in the address.
  const contact = { mobile: `971${body.text('mobileNumber')}`, email: body.text('email').toLowerCase() }
  // Drops the application of an earlier number, so no step can go on before the new code is
  // proved.
  Object.assign(visitOf(applicant), { contact, application: undefined })
  sendCode(request)
})

answers.open('POST', Endpoints.EFR_REGENRATE_OTP_ENDPOINT, [], (request): void => {
  request.body.assumed()
  sendCode(request)
})

answers.open('POST', Endpoints.EFR_VERIFY_OTP_ENDPOINT, [], ({ bank, applicant, body }): CodeAnswer => {
  body.assumed('otp')
  const visit = visitOf(applicant)
  const contact = visit.contact ?? refuse('INVALID_REQUEST', 'No code was sent.')
  bank.otp.check(visit.challengeToken ?? '', body.text('otp'), 'ONBOARDING')
  const all = digitalApplications(bank)
  const before = all.get(contact.mobile)
  // Only the same number with the same email resumes. Otherwise a new application takes the place
  // of the old one under that number.
  const isSame = before?.email === contact.email
  const holder = bank.customers.find(({ facts }) => facts.mobile === contact.mobile)
  // A customer may come back only to finish: the credentials must still be lacking and the
  // application must be their own.
  if (holder && (holder.access.registered || !isSame))
    refuse('E_JOURNEY_ACCOUNT_ALREADY_EXIST', 'A customer has this number.')

  // The last seven digits, so 971501234567 gives OZ1234567. It also serves as the applicant's
  // token.
  const appRefId = `OZ${contact.mobile.slice(-7)}`
  const application: Application = isSame ? before : { ...contact, appRefId, applicant: { token: appRefId } }
  application.hasFace = false
  all.set(contact.mobile, application)
  visit.application = application
  // A document scanned but never confirmed is not offered again.
  const { document, isConfirmed } = application
  return {
    data: { otpValid: true },
    appRefId,
    resumeCustomerDetails: {
      ocrPropertiesDto: document && isConfirmed ? propertiesOf('RESUMED', document) : undefined,
    },
  }
})

answers.open('POST', Endpoints.EFR_SEND_OCR_ENDPOINT, [], (request): OcrResult => {
  request.body.assumed(...recognitionFields)
  const application = applicationOf(request)
  // The visit's applicant is swapped for the application's, which stays the same across visits.
  const document = documentShown({ ...request, applicant: application.applicant })
  // A different document would make the earlier confirmation and face worthless, so both must be
  // repeated.
  Object.assign(application, { document, isConfirmed: false, hasFace: false })
  return { properties: propertiesOf('EID', document) }
})

answers.open('POST', Endpoints.EFR_CONFIRM_OCR_ENDPOINT, [], (request): void => {
  request.body.only('countryOfBirth', 'nameOnPassport')
  const application = applicationOf(request, 'document')
  const document = application.document!
  // A holder of 64 is accepted, one of 65 is not.
  if (document.age >= 65) refuse('E_ABOVE_65', 'The holder is too old for this account.')
  // Somebody already admitted under this Emirates ID, who returns after the account was created,
  // is no newcomer and skips the check.
  if (application.applicant.customer?.facts.emiratesId !== document.holder.emiratesId)
    checkNewcomer(request.bank, document)
  application.isConfirmed = true
})

answers.open(
  'POST',
  Endpoints.EFR_ONBOARDING_CONFIRM_IDENTITY,
  [],
  (request): ResponseOf<typeof confirmUserIdentity> => {
    const application = applicationOf(request, 'isConfirmed')
    const { identity_number, sponsor, profession, birth_place } = readingOf(application.document!)
    // The number must be that of the scanned document. A refusal here leaves hasFace unset.
    matchNewFace(request, identity_number)
    application.hasFace = true
    return {
      efrCustomerDetails: {
        sponsorName: sponsor,
        designation: profession,
        placeOfBirth: birth_place,
        fromGccCountry: false,
      },
    }
  },
)

answers.open('POST', Endpoints.EFR_VALIDATE_SALARY, [], ({ body }): ResponseOf<typeof validateCustomerSalary> => {
  body.only('salary', 'designation')
  // Exactly 100,000 is still valid. The salary used for the offer is the one saved with the
  // employment details, not this one.
  return assumed({ isValid: body.number('salary') <= 100_000 })
})

/**
 * The handler doesn't look at the salary; the limit is only named in the label.
 */
const tadbeer = controls.choice('Applicant with a salary under 5,000', ['Is refused', 'Works for a Tadbeer centre'])
answers.open(
  'POST',
  Endpoints.EFR_ONBOARDING_TADBEER_ELIGIBILITY,
  [],
  ({ bank, body }): ResponseOf<typeof checkTadbeerEligibility> => {
    body.assumed('companyName')
    return tadbeer(bank) === 'Is refused' ? refuse('E_TADBEER_NOT_ELIGIBLE', 'This is no Tadbeer centre.') : {}
  },
)

answers.open('POST', Endpoints.EFR_ONBOARDING_SAVE_EMPLOYMENT_DETAILS, [], (request): void => {
  request.body.only('employmentData', 'employmentAddressData', 'callAddressApi')
  const application = applicationOf(request, 'hasFace')
  const work = request.body.record('employmentData')
  work.only(
    'companyName?',
    'designation?',
    'salary?',
    'salaryTransferred',
    'source?',
    'approxBalanceToMaintain?',
    'employmentType',
    'annualIncome?',
    'purposeOfAccountOpening?',
    'businessIndustriesList',
    'sponsorName?',
    'sponsorNationality?',
    'sponsorOccupation?',
  )
  for (const address of request.body.record('employmentAddressData').list('addressDetailsDtoList'))
    address.only('addressType', 'emirate?', 'fullAddress?')
  // Refused before anything is saved, so earlier employment details stay in place.
  if (work.texts('businessIndustriesList').includes('gambling'))
    refuse('E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER', 'This business is taken on in a branch only.')
  // Missing fields get defaults: no salary counts as 0, and only a sponsor's name makes the
  // applicant sponsored.
  application.work = {
    employer: work.text('companyName', ''),
    salary: work.number('salary', 0),
    isSponsored: work.text('sponsorName', '') !== '',
  }
  // The offer depends on the work, so a product chosen earlier is dropped and must be selected
  // again before the tax details.
  application.product = undefined
})

answers.open('POST', Endpoints.EFR_ONBOARDING_GET_PRODUCT_DETAILS, [], (request): string[] => {
  request.body.only('employmentStatus', 'salary', 'designation?')
  const application = applicationOf(request, 'work')
  const { salary, isSponsored } = application.work!
  // The status comes from this request, salary and sponsorship from the saved work. An employed
  // applicant with 4,999 is offered Oza Simple only, one with 5,000 the three regular products.
  if (request.body.text('employmentStatus') === 'EMPLOYED')
    application.offered = salary < 5000 ? [ozaSimple.code] : ['CURSMT', 'CURNEW', 'SAVOZA']
  else application.offered = isSponsored ? ['SAVOZA'] : ['CURNEW', 'SAVOZA']
  return application.offered
})

answers.open('POST', Endpoints.EFR_ONBOARDING_SAVE_PRODUCT_DETAILS, [], (request): void => {
  request.body.only('selectedProdCode')
  const application = applicationOf(request, 'offered')
  const code = request.body.text('selectedProdCode')
  application.product = application.offered?.includes(code) ? code : refuse('INVALID_REQUEST', 'This was not offered.')
})

answers.open('POST', Endpoints.EFR_TAX_DETAILS_ENDPOINT, [], (request): void => {
  const { body } = request
  body.only('crsDetailsDto', 'fatcaDetailsDto', 'remittanceCountryList', 'sourceOfFunds')
  const crs = body.record('crsDetailsDto')
  crs.only('placeOfBirth', 'countryOfBirth', 'taxPayerOtherThanUsAndUae', 'countriesWithTaxNumber')
  for (const country of crs.list('countriesWithTaxNumber')) country.only('taxCountry', 'taxNumber?', 'noTaxReason?')
  body
    .record('fatcaDetailsDto')
    .only(
      'dualNationality',
      'usTaxpayer',
      'usGreenCard',
      'usResident',
      'bornUs',
      'usTelephoneNumber',
      'transferFundsInUSAccount',
      'poaSignWithUsAddress',
      'propertyInUs',
      'noneOfTheAbove',
    )
  // Expects a constant of capitals and spaces: 'SALARY' passes, 'Salary' doesn't.
  if (!/^[A-Z ]+$/.test(body.text('sourceOfFunds'))) refuse('INVALID_REQUEST', 'This is no source of funds.')
  applicationOf(request, 'product').tax = body.all
})

answers.open('POST', Endpoints.EFR_ACCOUNT_CREATE_ENDPOINT, [], (request): AccountInfo => {
  const { bank, body } = request
  body.assumed('deliveryAddress', 'permanentAddress?', 'udaFlag')
  const application = applicationOf(request, 'hasFace')
  // Answers a repeated request with the existing account, so no second customer or card is
  // created.
  if (application.account) return assumed(application.account)
  const { applicant, document, work, product, tax, mobile, email, appRefId } = application
  // All refusals, including the one for the outcome, come before admit, so that a refused request
  // leaves no customer behind.
  if (!document || !work || !product || !tax || !body.flag('udaFlag'))
    return refuse('INVALID_REQUEST', 'A step of the application is missing.')
  const efrJourneyFlow = outcomes[outcome(bank)] || refuse('E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER')

  // Sponsorship matters to the activation only; employer and salary go into the customer.
  const { isSponsored, ...job } = work
  const city = body.record('deliveryAddress').text('emirate')
  const customer = admit(bank, applicant, { ...document.holder, ...job, segment: 'OZA', mobile, email, city })
  // A product code unknown to firstAccounts opens as Oza Simple. The account must come before the
  // card, which needs its number.
  const { number, iban } = openAccount(customer, firstAccounts.get(product)?.product ?? ozaSimple, bank.clock)
  issueCard(customer, cardProducts.ozaDebit, bank.clock, { accountNumber: number })
  beginActivation(bank, customer, efrJourneyFlow, { appRefId, isSponsored })
  application.account = { accountNo: number, iban, efrJourneyFlow, designationCategory: 'GREEN' }
  return assumed(application.account)
})

answers.open('POST', Endpoints.EFR_CREATE_CREDENTIALS_ENDPOINT, [], (request): { signup: string } => {
  const { bank, body } = request
  body.only('userId', 'encAesKey', 'password')
  const password = readSecrets(body.text('encAesKey'), body.text('password'))?.at(-1)
  // Unreadable secrets are reported in the answer and not as a refusal.
  if (!password) return { signup: 'Failed' }
  // Requires the account, because the applicant's customer is taken for granted here and exists
  // only after account creation.
  giveCredentials(bank, applicationOf(request, 'account').applicant.customer!, {
    userName: body.text('userId'),
    password,
  })
  return { signup: 'Success' }
})
