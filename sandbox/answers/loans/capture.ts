/*
 * Answers the requests that gather an applicant's data around an offer: lists to choose from,
 * customer details, promo code, employment, salary account and reference, plus the feedback of
 * those who leave. What is kept goes into the application of the request, which the offer handlers
 * read later. Checks come before the write, so a refused input leaves the application as it was.
 * The lists of banks, companies and professions are constants and need no application.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  Company,
  CustomerDetail,
  checkCustomerReference,
  fetchPopulateCustomer,
  getCustomerLocation,
  Profession,
  UaeBank,
} from '../../../src/features/loans/application/state'
import type { getCancelReasons } from '../../../src/features/loans/shared/state'
import { answers, assumed, controls, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { checkKyc } from '../../bank/kyc'
import { BANK_CODE, isIban } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'
import { vaultOf } from '../profile/vault'
import { applicationOf, creditFileOf, type NewApplication, newApplicationOf, personalLoanOf } from './applications'
import { promotionOf } from './pricing'

const banks: UaeBank[] = [
  { name: 'Al Waha Bank', uaeftsCode: '971' },
  { name: 'Corniche Commercial Bank', uaeftsCode: '972' },
  { name: 'Falaj Islamic Bank', uaeftsCode: '973' },
  { name: 'Velmora Bank', uaeftsCode: BANK_CODE },
]
/**
 * The position in this object gives the id in the answer, 100 for the first and 104 for the last,
 * so a name inserted in between shifts the ids after it.
 */
const companies = {
  'Al Waha Real Estate': 'Property',
  'City Water & Power': 'Utilities',
  'Gazelle Logistics': 'Transport',
  'Marsa Trading': 'Trade',
  'Sahara Mobile': 'Telecommunications',
}
const professions = ['Accountant', 'Civil Engineer', 'Doctor', 'Engineer', 'Nurse', 'Pilot', 'Sales Manager', 'Teacher']

answers.open('GET', Endpoints.GET_BANK_NAMES, [], (): UaeBank[] => banks)
answers.open('GET', Endpoints.GET_APPROVED_COMPANIES, [], (): Company[] =>
  Object.entries(companies).map(([employerName, lineOfBusinessDesc], at) => ({
    employerName,
    lineOfBusinessDesc,
    pkEmployerId: 100 + at,
    sourceDesc: 'Approved',
  })),
)
answers.open('GET', Endpoints.GET_PROFESSIONS, [], (): Profession[] =>
  professions.map((description, at) => ({ code: `00${at + 1}`, description })),
)

answers.on('GET', Endpoints.GET_POPULATE_CUSTOMER, [], (request): ResponseOf<typeof fetchPopulateCustomer> => {
  const application = applicationOf(request)
  const { savedUntil = 0 } = application
  const resume = savedUntil > request.bank.clock()
  // Unless a saved application is still running, earlier debts, promo code and employment are
  // dropped so that they do not slip into a new start. Reference, email and terms stay.
  if (!resume) Object.assign(application, { debts: undefined, promoCode: undefined, employment: undefined })
  return {
    resume,
    ...assumed({ expiresOn: resume ? dayOf(savedUntil) : undefined }),
    uaeftsAppStatus: creditFileOf(request.customer).uaeftsAppStatus,
  }
})

const newcomerOf = ({ email }: NewApplication): Detail => ({ ibanRequired: true, ...assumed({ email }) })

type Detail = CustomerDetail & { customerType?: string }

answers.open('GET', Endpoints.GET_CUSTOMER_DETAILS, [], (request): Detail => {
  const { bank, customer } = request
  if (!customer) return newcomerOf(newApplicationOf(request))
  checkKyc(customer)
  const { salaryElsewhere = false, locationRequired } = creditFileOf(customer)
  const { nationality, email, employer } = customer.facts
  // One expired document in the vault is enough for kycRequired. A document without an expiry date
  // parses to NaN, which is never less than the clock, so it does not count as expired.
  return {
    customerType: 'ETB',
    ibanRequired: salaryElsewhere,
    existingLoanCustomer: Boolean(personalLoanOf(customer)),
    ...assumed({
      segment: nationality === 'AE' ? ('EMIRATI' as const) : ('EXPAT' as const),
      email,
      employerName: employer,
      kycRequired: vaultOf(customer).latest.some(({ expiryDate }) => Date.parse(expiryDate ?? '') < bank.clock()),
      locationRequired,
    }),
  }
})

answers.open('GET', Endpoints.GET_CUSTOMER_DETAILS_UUID, ['{uuid}'], (request): Detail => {
  const application = newApplicationOf(request)
  // The uuid in the path must be that of the application this visit has proved; an existing uuid
  // of another application is refused.
  if (application.newcomer.uuid !== request.params.uuid) refuse('NO_APPLICATION', 'This application is not yours.')
  return newcomerOf(application)
})

// The area reaches 2.5 degrees to either side of longitude 54 and 1.8 to either side of latitude
// 24.3, edges excluded. For example, 55.3 and 25.2 differ by 1.3 and 0.9, so they are inside. A
// missing or non-numeric value becomes NaN and gives false.
answers.open(
  'GET',
  Endpoints.GET_CUSTOMER_LOCATION,
  ['lng', 'ltd'],
  ({ params }): ResponseOf<typeof getCustomerLocation> =>
    assumed({ insideUae: Math.abs(Number(params.lng) - 54) < 2.5 && Math.abs(Number(params.ltd) - 24.3) < 1.8 }),
)

answers.open('POST', Endpoints.POST_CUSTOMER_PROMO_CODE, [], (request): void => {
  request.body.assumed('promoCode')
  const code = request.body.text('promoCode')
  // The result is not needed here. The call comes before the assignment so that a code it refuses
  // is not stored.
  promotionOf(code)
  applicationOf(request).promoCode = code
})

answers.open('POST', Endpoints.CAPTURE_PERSONAL_DETAIL, [], (request): void => {
  request.body.assumed('email', 'maritalStatus', 'dependants', 'dndCheck')
  applicationOf(request).email = request.body.text('email')
})

answers.open('POST', Endpoints.CAPTURE_CUSTOMER_EMPLOYMENT, [], (request): void => {
  const { body, customer } = request
  const employer = ['employerName?', 'lineOfBusinessDesc?', 'pkEmployerId?', 'sourceDesc?']
  const situation = ['monthlyPensionAmount?', 'profession?', 'probation?', 'employerChanged?']
  body.assumed('employmentType', 'salary?', ...employer, ...situation)
  const employerChanged = body.flag('employerChanged')
  // For a known employer, the salary on the bank's record is the upper limit.
  const known = customer && !employerChanged ? customer.facts.salary : Infinity
  // The limit is also the default. With 20,000 on record, 25,000 counts as 20,000, 15,000 stays
  // and a missing salary becomes 20,000. For a newcomer or a changed employer the limit is
  // Infinity, which is left over when no salary was sent and is refused next.
  const salary = Math.min(body.number('salary', known), known)
  if (salary === Infinity) refuse('INVALID_REQUEST', 'A new employment needs its salary.')
  // The pension is added after the limit was applied, so a salary of 20,000 and a pension of 3,000
  // give an income of 23,000.
  applicationOf(request).employment = {
    employer: body.text('employerName', ''),
    income: salary + body.number('monthlyPensionAmount', 0),
    probation: body.flag('probation'),
    employerChanged,
  }
})

answers.open('POST', Endpoints.LOANS_CUSTOMER_INCOME, [], (request): void => {
  // Called for its refusal alone, when the visit has no application. The IBAN is checked but not
  // kept.
  applicationOf(request)
  request.body.assumed('uaeftsCode', 'iban')
  if (!isIban(request.body.text('iban'))) refuse('INVALID_REQUEST', 'This is no IBAN.')
})

answers.open(
  'GET',
  Endpoints.GET_CUSTOMER_REFERENCE_STATUS,
  [],
  (request): ResponseOf<typeof checkCustomerReference> | undefined => {
    const { reference: referenceName } = applicationOf(request)
    return referenceName ? assumed({ referenceName }) : undefined
  },
)

answers.open('POST', Endpoints.CAPTURE_CUSTOMER_REFERENCE, [], (request): void => {
  const application = applicationOf(request)
  request.body.assumed('name', 'mobileNumber', 'relationship')
  // An application belongs either to a newcomer or to a customer, so the first mobile number found
  // is the applicant's own.
  if (request.body.text('mobileNumber') === (application.newcomer?.mobile ?? application.customer?.facts.mobile))
    refuse('OWN_NUMBER', 'A reference must be somebody else.')
  application.reference = request.body.text('name')
})

const screens = ['EMIRATI_EMPLOYED', 'EMIRATI_GENERIC', 'EXPAT_EMP_SITUATION', 'IRIS_WAITING', 'OCR_UPLOAD']

answers.open(
  'GET',
  Endpoints.GET_CANCEL_REASONS_OPTIONS,
  ['screenName'],
  ({ params }): ResponseOf<typeof getCancelReasons> => {
    if (!screens.includes(params.screenName)) refuse('INVALID_REQUEST', 'There is no such screen.')
    // Spreading false adds nothing, so OCR_UPLOAD gets three reasons and the other screens five,
    // with RATE and AMOUNT first.
    const reasons = {
      ...(params.screenName !== 'OCR_UPLOAD' && { RATE: 'The rate is too high', AMOUNT: 'The amount is too low' }),
      DETAILS: 'I don’t have the details at hand',
      LOOKING: 'I was only looking',
      OTHER: 'Another reason',
    }
    return { reasons: Object.entries(reasons).map(([code, description]) => assumed({ code, description })) }
  },
)

export const leavingReasons = remember((_bank: Bank): string[] => [])
controls.show('Why loan applicants left', (bank) => leavingReasons(bank).map((text) => ({ text })))

answers.open('POST', Endpoints.POST_CANCEL_FEEDBACK, [], ({ bank, body }): void => {
  body.assumed('screenName', 'reason')
  leavingReasons(bank).push(`${body.text('screenName')}: ${body.text('reason')}`)
})
