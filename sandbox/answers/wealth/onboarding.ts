/*
 * Takes a customer from the first eligibility check to open investment accounts, by two routes.
 * Existing customers pass through `checkMode`, which ties each mode to the state of the ID, the
 * accounts and the risk profile. People with a brand-new first account use the open endpoints,
 * where `newcomerOf` finds the customer through the application. Both routes share the questions,
 * the assessment and the opening of accounts, and keep their results in the record from
 * `investorOf`. A risk profile must be stored before accounts can be opened.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { SetUpResult } from '../../../src/features/casa/onboarding/wealthBundle/state'
import type { WealthCriteria } from '../../../src/features/products/holdings/types'
import type { CoolingOff } from '../../../src/features/wealth/coolingOff/state'
import type { cpraAgreement } from '../../../src/features/wealth/onboarding/state'
import type {
  Currency,
  MasterAgreement,
  OnboardingStatus,
  OpenedAccounts,
  RiskResult,
} from '../../../src/features/wealth/onboarding/types'
import type { AskedQuestion } from '../../../src/features/wealth/shared/questionnaire/types'
import { answers, assumed, type OpenRequest, refuse, type Unread } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import type { Fields } from '../../http/fields'
import {
  hasExpiredId,
  hasValidRiskProfile,
  investorOf,
  isOnboarded,
  openInvestmentAccounts,
  type RiskProfile,
  setRiskProfile,
} from './investor'
import { provenApplication } from '../opening/applications'
import { assessmentTerms, masterAgreement } from './onboardingDocuments'
import { assess, riskQuestions, wordsFor } from './onboardingQuestions'

/** Investor onboarding: classification, risk profile, master agreement, accounts and the cooling-off period. */

const [OPENING, RENEWAL, ADDING, BUNDLE] = ['VMONB_V2', 'VMREN_V2', 'VMEXT', 'VMNTBWLBP_V2']

/**
 * Each entry holds the code, the English name and the Arabic name. The customer is offered the
 * currencies in this order.
 */
const CURRENCIES = [
  ['AED', 'UAE Dirham', 'درهم إماراتي'],
  ['USD', 'US Dollar', 'دولار أمريكي'],
  ['EUR', 'Euro', 'يورو'],
  ['GBP', 'British Pound', 'جنيه إسترليني'],
  ['CHF', 'Swiss Franc', 'فرنك سويسري'],
  ['JPY', 'Japanese Yen', 'ين ياباني'],
  ['AUD', 'Australian Dollar', 'دولار أسترالي'],
  ['CAD', 'Canadian Dollar', 'دولار كندي'],
] as const

const ASSET_CLASSES = ['cash', 'fixedIncome', 'equities', 'alternatives'] as const
/**
 * Shares in per cent, matched by position with `ASSET_CLASSES`. R1 means 70 in cash and 30 in
 * fixed income; the classes after the end of a row are left out of the result. Each row must add
 * up to 100 and have at most four entries.
 */
const ALLOCATIONS = { R1: [70, 30], R2: [20, 60, 20], R3: [10, 40, 40, 10], R4: [5, 20, 60, 15], R5: [5, 5, 70, 20] }

/**
 * Writes the time of the bank's clock in base 36: a reading of 1,000,000 gives `WMLFLS`.
 */
const newReference = (bank: Bank) => `WM${bank.clock().toString(36).toUpperCase()}`

/**
 * A salary of exactly 10,000 is enough. Only the entry criteria use this rule; `checkMode` has its
 * own conditions.
 */
const mayOnboard = (customer: Customer) => !isOnboarded(customer) && customer.facts.salary >= 10_000

/**
 * Drops the currencies in which the customer has an account already. The list offered and the
 * check on opening both use this, so they can't disagree.
 */
const currenciesLeft = (customer: Customer) =>
  CURRENCIES.filter(([code]) => !investorOf(customer).accounts.some(({ currency }) => currency === code))

/** The cooling-off period is five business days, i.e. a week. */
function coolingOffOf(bank: Bank, customer: Customer): CoolingOff {
  const { agreed, coolingOffWaived } = investorOf(customer)
  // Without a signed agreement this stays undefined and counts as 0 below, so the customer isn't
  // eligible. The end itself is excluded: an agreement signed on the 1st at 09:00 can be waived
  // until just before 09:00 on the 8th.
  const endsOn = agreed && agreed + 7 * DAY
  return {
    eligible: isOnboarded(customer) && !coolingOffWaived && (endsOn ?? 0) > bank.clock(),
    signedOn: agreed,
    endsOn,
  }
}

const resultOf = ({ rating, completed, expires }: RiskProfile): RiskResult =>
  assumed({
    riskRating: rating,
    completionDate: completed,
    nextRenewalDate: expires,
    assetAllocation: ALLOCATIONS[rating].map((share, at) => ({ assetClass: ASSET_CLASSES[at]!, share })),
  })

/**
 * Gives the stored profile without looking at its validity, or undefined if there is none. Whoever
 * needs a valid one must call `checkProfile`.
 */
function currentProfile(customer: Customer) {
  const { riskProfile } = investorOf(customer)
  return riskProfile && resultOf(riskProfile)
}

/**
 * The answers are evaluated before anything is stored, so an incomplete questionnaire is refused
 * and the earlier profile stays as it was.
 */
const assessAnswers = (bank: Bank, customer: Customer, given: Fields[]) =>
  resultOf(setRiskProfile(customer, assess(given), bank.clock()))

/** Refuses a mode that isn't available to this customer. */
function checkMode(bank: Bank, customer: Customer, mode = '') {
  // A missing mode arrives as an empty text and is refused here, as is `BUNDLE`, which belongs to
  // the open endpoints for newcomers.
  if (![OPENING, RENEWAL, ADDING].includes(mode)) refuse('INVALID_REQUEST', 'There is no such mode.')
  if (hasExpiredId(bank, customer)) refuse('WLTH_4001', 'The Emirates ID has expired.')
  if (mode === OPENING && isOnboarded(customer)) refuse('WLTH_4004', 'There is an investment account already.')
  if (mode !== OPENING && !isOnboarded(customer)) refuse('WLTH_4003', 'There is no investment account.')
  // Only adding currencies needs a valid profile at this point. An opening or a renewal must get
  // through without one, since the customer fills in the questionnaire in that very mode.
  if (mode === ADDING) checkProfile(bank, customer)
}

function checkProfile(bank: Bank, customer: Customer) {
  if (!hasValidRiskProfile(bank, customer)) refuse('WLTH_4002', 'There is no valid risk profile.')
}

answers.on(
  'GET',
  Endpoints.WEALTH_ONBOARDING_ENTRY_CRITERIA,
  [],
  ({ customer }): WealthCriteria => ({
    onboardable: mayOnboard(customer),
    clientClassification: investorOf(customer).classification,
  }),
)

answers.on(
  'GET',
  Endpoints.WEALTH_ONBOARDING_STATUS,
  [],
  ({ customer }): OnboardingStatus =>
    assumed({
      accounts: investorOf(customer).accounts.map(({ number, currency }) => ({ accountNumber: number, currency })),
      riskProfile: currentProfile(customer),
    }),
)

// Success has no content; the app learns something only from a refusal.
answers.on('GET', Endpoints.IB_SESSION, [], ({ bank, customer, query }): void => checkMode(bank, customer, query.mode))

const questionsIn = ({ headers }: Pick<OpenRequest, 'headers'>): AskedQuestion[] =>
  riskQuestions(headers).map(({ questionText, ...question }) => ({ ...question, ...assumed({ questionText }) }))

answers.on('GET', Endpoints.GET_CPRA_QUESTION, [], (request): AskedQuestion[] => questionsIn(request))

type Terms = ResponseOf<typeof cpraAgreement>
answers.on(
  'GET',
  Endpoints.ACKNOWLEDGEMENT,
  [],
  ({ headers }): Terms => assumed({ content: assessmentTerms(wordsFor(headers)) }),
)

answers.on('GET', Endpoints.IB_CPRA_DETAILS, [], ({ customer }): RiskResult => currentProfile(customer) ?? {})

answers.on('POST', Endpoints.POST_CPRA_ANSWER, [], ({ bank, customer, query, body }): RiskResult => {
  checkMode(bank, customer, query.mode)
  return assessAnswers(bank, customer, body.items)
})

answers.on('GET', Endpoints.GET_CURRENCIES, [], ({ customer, headers }): Currency[] =>
  currenciesLeft(customer).map(([code, english, arabic]) => ({ code, name: wordsFor(headers)(english, arabic) })),
)

answers.on(
  'GET',
  Endpoints.GET_IMA_FORM,
  [],
  ({ customer, headers }): MasterAgreement => masterAgreement(customer, wordsFor(headers)),
)

answers.on('POST', Endpoints.CREATE_IVT_ACCOUNTS, [], ({ bank, customer, query, body }): OpenedAccounts => {
  body.assumed('currencies', 'imaAccepted?')
  checkMode(bank, customer, query.mode)
  checkProfile(bank, customer)
  // The agreement is signed once, with the first accounts. A customer who only adds currencies
  // doesn't have to accept it again.
  if (!isOnboarded(customer) && !body.flag('imaAccepted')) refuse('INVALID_REQUEST', 'The agreement is not signed.')
  const currencies = body.texts('currencies')
  const open = currenciesLeft(customer).filter(([code]) => currencies.includes(code))
  // Comparing the lengths catches three cases at once. For `USD, USD` only one open currency
  // matches two names, and an unknown or held currency matches none. An empty request is refused
  // by the first condition.
  if (!open.length || open.length !== currencies.length)
    refuse('INVALID_REQUEST', 'A currency is unknown, held already or named twice.')
  openInvestmentAccounts(customer, currencies, bank.clock())
  return { txnReference: newReference(bank) }
})

answers.on(
  'POST',
  Endpoints.WEALTH_CLIENT_CLASSIFICATION_SUBMIT,
  [],
  ({ bank, customer, body }): { trxnReferenceNumber: string } => {
    body.assumed('clientClassification', 'declarationAccepted')
    if (!body.flag('declarationAccepted')) refuse('INVALID_REQUEST', 'The declaration is missing.')
    const investor = investorOf(customer)
    const isProfessional = body.text('clientClassification') === 'PROFESSIONAL'
    // The bank has proof of sufficient assets only for its private clients.
    if (isProfessional && !customer.facts.segment.endsWith('PRIVATE') && investor.classification !== 'PROFESSIONAL') {
      // These two steps must come before the refusal, which ends the request. The customer counts
      // as ordinary while the back office decides. Once it has approved, the stored classification
      // is `PROFESSIONAL`, so sending the same request again passes the condition above.
      investor.classification = 'ORDINARY'
      bank.backOffice.ask('Documents of a professional client', customer, {
        Approve: () => void (investor.classification = 'PROFESSIONAL'),
        Reject: () => undefined,
      })
      refuse('WLTH_8007', 'Documents are needed.')
    }
    // Anything other than `PROFESSIONAL` counts as ordinary, so a professional client can step
    // down without any documents.
    investor.classification = isProfessional ? 'PROFESSIONAL' : 'ORDINARY'
    return { trxnReferenceNumber: newReference(bank) }
  },
)

answers.on(
  'GET',
  Endpoints.COOLING_ELIGIBILTY,
  [],
  ({ bank, customer }): CoolingOff => assumed(coolingOffOf(bank, customer)),
)

answers.on('POST', Endpoints.COOLING_CONFIRMATION, [], ({ bank, customer, body }): { txnReference?: string } => {
  body.only()
  // Also refuses a second waiver, because the first one ends the eligibility.
  if (!coolingOffOf(bank, customer).eligible) refuse('INVALID_REQUEST', 'No cooling-off period is running.')
  investorOf(customer).coolingOffWaived = bank.clock()
  return assumed({ txnReference: newReference(bank) })
})

// Somebody new, who has just opened a first account

export function newcomerOf({ body, ...request }: OpenRequest) {
  // Identifies the customer by the application that the request proves, since these endpoints are
  // open and come without a customer. An application that has no customer yet is refused.
  const customer =
    provenApplication(request).applicant.customer ?? refuse('INVALID_REQUEST', 'The account must come first.')
  customer.account(body.text('casaAccNo'))
  return customer
}

answers.open('POST', Endpoints.INVESTMENT_NTB_INITIATE, [], (request): Unread => {
  request.body.assumed('casaAccNo')
  if (request.query.mode !== BUNDLE) refuse('INVALID_REQUEST', 'There is no such mode.')
  return { cif: newcomerOf(request).facts.cif }
})

answers.open('POST', Endpoints.CPRA_NTB_QUESTIONS, [], (request): AskedQuestion[] => {
  request.body.only('casaAccNo')
  return questionsIn(request)
})

answers.open('POST', Endpoints.CPRA_NTB_ACKNOWLEDGEMENT, [], ({ headers, body }): Terms => {
  body.assumed('casaAccNo')
  return assumed({ content: assessmentTerms(wordsFor(headers)) })
})

// Must come before the accounts are created: it stores the profile that `checkProfile` asks for
// there.
answers.open('POST', Endpoints.CPRA_NTB_CONFIRM, [], (request): RiskResult => {
  request.body.only('casaAccNo', 'userQuestions')
  return assessAnswers(request.bank, newcomerOf(request), request.body.list('userQuestions'))
})

answers.open('POST', Endpoints.IMA_NTB_DIGITAL_DOC, [], (request): { document: MasterAgreement } => {
  request.body.assumed('casaAccNo')
  return { document: masterAgreement(newcomerOf(request), wordsFor(request.headers)) }
})

answers.open('POST', Endpoints.INVESTMENT_NTB_ACC_CREATE, [], (request): SetUpResult => {
  const { bank, body } = request
  body.assumed('casaAccNo', 'productCode', 'imaAccepted')
  const customer = newcomerOf(request)
  checkProfile(bank, customer)
  if (!body.flag('imaAccepted')) refuse('INVALID_REQUEST', 'The agreement is not signed.')
  // Newcomers don't choose their currencies. The bundle always opens these two.
  openInvestmentAccounts(customer, ['AED', 'USD'], bank.clock())
  return assumed({ accountCreated: true })
})
