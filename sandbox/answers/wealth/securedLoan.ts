/*
 * Answers the four steps of taking a secured loan facility: eligibility, terms, security agreement
 * and set-up. Each step has one function, registered twice: for customers who are signed in, and
 * for newcomers, whose request `asCustomer` first completes with a customer. The steps share the
 * record from `facilityOf`, which `setUp` fills and `eligibilityOf` reads. `setUp` repeats the
 * eligibility check itself, so it doesn't depend on the earlier steps having been called.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  Facility,
  FacilityTerms,
  SecurityAgreement,
  secureEligibility,
} from '../../../src/features/wealth/securedLoan/state'
import {
  answers,
  assumed,
  type CustomerRequest,
  customers,
  type OpenRequest,
  refuse,
  remember,
  type Whole,
  whole,
} from '../../answering'
import type { Customer } from '../../bank/model'
import { inDays } from '../identity/records'
import { isOnboarded } from './investor'
import { type Clause, clausesIn } from './ipoDocuments'
import { newcomerOf } from './onboarding'
import { wordsFor } from './onboardingQuestions'

/** A line of credit secured by the customer's investments. The app can't draw on it. */
export const facilityOf = remember((_customer: Customer): { reference?: string; limit?: number } => ({}))

/**
 * The keys also decide who is eligible: `isEligible` looks the customer's segment up here, so
 * adding a segment opens the facility to it. The amounts must agree with the key facts statements
 * in papers.ts.
 */
const limits: Record<string, number> = { CONV_GOLD: 500_000, CONV_PRIVATE: 1_000_000 }

/**
 * Each clause holds the English title and text, then the Arabic title and text. The order matters,
 * because `clausesIn` gets no other hint of which language is which.
 */
const terms: Clause[] = [
  [
    'The facility',
    'You may draw on it, up to the lending value of your investments, as:\n\n- an overdraft\n- a term loan',
    'التسهيلات',
    'يمكنك السحب منها في حدود القيمة الإقراضية لاستثماراتك على شكل:\n\n- سحب على المكشوف\n- قرض لأجل',
  ],
  [
    'Interest',
    'Interest is charged only on what you have drawn, and is due on each rollover date.',
    'الفائدة',
    'تُحتسب الفائدة على المبلغ المسحوب فقط، وتستحق في كل تاريخ تجديد.',
  ],
  [
    'Margin',
    'When your security loses value, you add to it or repay within three working days.',
    'الهامش',
    'عند انخفاض قيمة الضمان، عليك تعزيزه أو السداد خلال ثلاثة أيام عمل.',
  ],
  [
    'Repayment',
    'You may repay at any time. The facility is reviewed once a year.',
    'السداد',
    'يمكنك السداد في أي وقت، وتُراجَع التسهيلات مرة كل سنة.',
  ],
]
const security: Clause[] = [
  [
    'Pledge',
    'You pledge what your investment accounts hold, now and later, for all that you owe under the facility.',
    'الرهن',
    'ترهن موجودات حساباتك الاستثمارية الحالية والمستقبلية ضماناً لكل ما يستحق عليك بموجب التسهيلات.',
  ],
  [
    'Enforcement',
    'If you don’t pay when due, the bank may sell the pledged investments.',
    'التنفيذ',
    'إذا لم تسدد في الموعد، يحق للبنك بيع الاستثمارات المرهونة.',
  ],
  [
    'Release',
    'The pledge ends when the facility is repaid and closed.',
    'فك الرهن',
    'ينقضي الرهن عند سداد التسهيلات وإغلاقها.',
  ],
]

/**
 * The reference is built from the customer's `cif` exactly as in `setUp`, so the terms already
 * show the reference that the facility will get. Change both together.
 */
function termsOf({ bank, customer, headers, body }: CustomerRequest): FacilityTerms {
  body.assumed('mode', 'casaAccNo?')
  return assumed({
    date: inDays(bank, 0),
    referenceNo: `SLF${customer.facts.cif}`,
    sections: clausesIn(headers, terms),
  })
}

function agreementOf({ customer: { facts }, headers, body }: CustomerRequest): SecurityAgreement {
  body.assumed('mode', 'casaAccNo?')
  const translate = wordsFor(headers)
  // `translate` picks the first or second argument by the language of the request. Given 'en' and
  // 'ar', it therefore yields the locale for the country name: nationality 'IN' becomes 'India' in
  // English. The nationality must be a region code, since `of` throws a RangeError for malformed
  // ones.
  return assumed({
    name: translate(facts.name, facts.arabicName),
    civilId: facts.emiratesId,
    nationality: new Intl.DisplayNames(translate('en', 'ar'), { type: 'region' }).of(facts.nationality),
    address: facts.city,
    sections: clausesIn(headers, security),
  })
}

type Eligibility = ResponseOf<typeof secureEligibility>

const isEligible = (customer: Customer) => isOnboarded(customer) && customer.facts.segment in limits

/**
 * Having a facility doesn't make a customer ineligible: `isValid` ignores it, and `hasFacility`
 * reports it separately.
 */
function eligibilityOf({ customer, body }: CustomerRequest): Eligibility {
  body.assumed('mode', 'casaAccNo?')
  return { isValid: isEligible(customer), ...assumed({ hasFacility: Boolean(facilityOf(customer).reference) }) }
}

/** A customer has only one facility, even if it is requested twice. */
function setUp({ customer, body }: CustomerRequest) {
  body.assumed('mode', 'casaAccNo?', 'kfsCheck')
  if (!isEligible(customer)) refuse('INVALID_REQUEST', 'The customer is not eligible.')
  // Both refusals come before the record is written, so a refused request leaves no reference
  // behind and `hasFacility` stays as it was.
  if (!body.flag('kfsCheck')) refuse('INVALID_REQUEST', 'The key facts were not acknowledged.')
  const reference = `SLF${customer.facts.cif}`
  // Fills the remembered record in place, which is how later eligibility answers learn of it. A
  // second request writes the same reference again, with the limit of the customer's present
  // segment, for instance 500,000 for `CONV_GOLD`.
  Object.assign(facilityOf(customer), { reference, limit: limits[customer.facts.segment] })
  return whole<Facility>({ status: 'success', data: { txnReference: reference } })
}

answers.on('POST', Endpoints.SECURE_LOAN_FACILITY_ELIGIBILE, [], (request): Eligibility => eligibilityOf(request))
answers.on('POST', Endpoints.SECURE_LOAN_TERMS_CONDITION, [], (request): FacilityTerms => termsOf(request))
answers.on('POST', Endpoints.SECURE_LOAN_AGREEMENT, [], (request): SecurityAgreement => agreementOf(request))
answers.on('POST', Endpoints.SECURE_LOAN_FACILITY_CREATE, [], (request): Whole<Facility> => setUp(request))

/**
 * The facility is kept per customer, so `newcomerOf` has to find the same customer at every step
 * for a newcomer's set-up to show in a later eligibility answer.
 */
const asCustomer = (request: OpenRequest): CustomerRequest => ({ ...request, customer: newcomerOf(request) })

answers.open(
  'POST',
  Endpoints.NTB_SECURE_LOAN_FACILITY_ELIGIBILE,
  [],
  (request): Eligibility => eligibilityOf(asCustomer(request)),
)
answers.open(
  'POST',
  Endpoints.NTB_SECURE_LOAN_TERMS_CONDITION,
  [],
  (request): FacilityTerms => termsOf(asCustomer(request)),
)
answers.open(
  'POST',
  Endpoints.NTB_SECURE_LOAN_AGREEMENT,
  [],
  (request): SecurityAgreement => agreementOf(asCustomer(request)),
)
answers.open(
  'POST',
  Endpoints.NTB_SECURE_LOAN_FACILITY_CREATE,
  [],
  (request): Whole<Facility> => setUp(asCustomer(request)),
)

// The callback changes nothing: whether this customer may take the facility still depends on
// `isEligible`.
customers.give('idris', 'May take a secured loan facility.', () => undefined)
