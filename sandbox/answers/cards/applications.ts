/*
 * Takes a customer through a credit card application, from the list of cards to the issued card.
 * Uploading the identity document opens the application and gives it a reference, which the later
 * steps must quote. Card holders get their limit from the salary the bank knows, others from the
 * salary they state at the eligibility check. The last step uses up the reference and either
 * issues the card or leaves the decision to the back office. Two sample customers for trying this
 * out are added at the end.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  CardApplicationResult,
  Company,
  EidReading,
  EligibleCard,
  EligibleCards,
  Identity,
} from '../../../src/features/cards/onboarding/application'
import type {
  Eligibility,
  getOBVelmoraAccounts,
  postValidateIBAN,
  postValidateVelmoraAccount,
  postVerifyRodeId,
} from '../../../src/features/cards/onboarding/state'
import type { UaeBank } from '../../../src/features/cards/shared/otherCards'
import { answers, assumed, controls, type CustomerRequest, customers, refuse, remember } from '../../answering'
import { countryName } from '../../bank/countries'
import type { Customer } from '../../bank/model'
import { isIban } from '../../bank/numbers'
import { people } from '../../bank/people'
import { issueCard } from '../../bank/products'
import { documentShown, type ShownDocument } from '../../bank/specimens'
import { media } from '../../media/serveMedia'
import { branches, branchOfIban } from '../beneficiaries/directory'
import { catalogue, type Offered } from './catalogue'
import { newReference, payProtectOf } from './holding'

/** Applications for a credit card. The salary determines which cards a customer can get. */

export const cardDecision = controls.choice('Card applications', ['Approved at once', 'Checked by the back office'])

/**
 * The reference is there from the upload until the final submission. The card and the limit must
 * both be set before a card can be issued. The waiting flag outlives the reference and stays until
 * the back office decides.
 */
type Applying = { appRefId?: string; offered?: Offered; creditLimit?: number; isWaiting?: boolean }
/**
 * The steps below change this object in place, so a customer has one application at a time and a
 * new upload overwrites the last.
 */
const applyingOf = remember((_customer: Customer): Applying => ({}))

/**
 * A supplementary card names its primary card and is left out, so having just that doesn't make
 * someone a card holder.
 */
const creditCardsOf = ({ cards }: Customer) => cards.filter(({ kind, primary }) => kind === 'CREDIT' && !primary)
const isHolder = (customer: Customer) => creditCardsOf(customer).length > 0
/**
 * Products are compared by identity, so an issued card must carry the same product object as the
 * catalogue.
 */
const notHeld = (customer: Customer) =>
  catalogue.filter(({ product }) => !creditCardsOf(customer).some((card) => card.product === product))
/**
 * A card the customer already holds is refused just like an unknown code.
 */
const variantOf = (customer: Customer, id: string) =>
  notHeld(customer).find(({ product }) => product.code === id) ?? refuse('CM-5001', 'This card is not offered.')
/**
 * The first card of the list is the recommended one, so the order of the catalogue matters.
 */
const asEligible = ({ product }: Offered, at: number): EligibleCard => ({
  variantId: product.code,
  cardName: product.name,
  recommended: at === 0,
})
/**
 * One and a half salaries, rounded to the nearest 500 and capped at 100,000. A salary of 12,300
 * gives 18,450 and so 18,500; one of 70,000 gives 105,000 and is cut to 100,000.
 */
const limitFor = (salary: number) => Math.min(100_000, Math.round((salary * 1.5) / 500) * 500)

/**
 * Finds the running application by the reference in the request. Once an application is submitted
 * its reference is cleared, so an old one is refused here.
 */
function applicationIn({ customer, body }: CustomerRequest) {
  const applying = applyingOf(customer)
  return applying.appRefId === body.text('appRefId') ? applying : refuse('CM-5002', 'There is no such application.')
}

answers.on('GET', Endpoints.CARD_ONBOARDING_ELIGIBLE_CARDS_ENDPOINT, [], ({ customer }): EligibleCards => {
  const { nationality, employer, salary } = customer.facts
  // The list stays empty while the back office is deciding, which prevents a second application
  // meanwhile. 5,000 is also the lowest salary any card in the catalogue asks for.
  const isClosed = applyingOf(customer).isWaiting || salary < 5000
  // The bank knows the salary of card holders; other applicants enter it during the application.
  const offers = notHeld(customer).filter(({ minSalary }) => !isHolder(customer) || minSalary <= salary)
  // "hasAllCards" looks at the cards not held, before the salary filter. A holder whose salary is
  // too low for the remaining cards therefore gets an empty list without being told that they have
  // them all.
  return {
    cards: isClosed ? [] : offers.map(asEligible),
    journeyType: isHolder(customer) ? 'ETP' : 'ETB',
    hasAllCards: !notHeld(customer).length,
    customerInfo: { uaeNational: nationality === 'AE', ...assumed({ employerName: employer, salary }) },
  }
})

answers.on(
  'POST',
  Endpoints.CARD_ONBOARDING_VERIFY_RODE_ID_ENDPOINT,
  [],
  ({ body }): ResponseOf<typeof postVerifyRodeId> => assumed({ verified: /^\S+@\S+\.\S+$/.test(body.text('rodeId')) }),
)

/**
 * The personal details come from the person on the document, not from the logged-in customer, so
 * callers compare the two themselves where it matters.
 */
export const eidReadingOf = ({ holder, expires }: ShownDocument, appRefId: string): EidReading => ({
  appRefId,
  fullName: holder.name,
  gender: holder.gender,
  emiratesIdNumber: holder.emiratesId,
  expiryDate: expires,
  nationality: countryName(holder.nationality),
  birthDate: holder.born,
})

// The document and the chosen card are checked before the application is touched, so a refused
// upload leaves an earlier one as it was. Clearing the limit matters: a limit left from an earlier
// application would let the new one be submitted unchecked.
answers.on('POST', Endpoints.CARD_ONBOARDING_EID_UPLOAD_ENDPOINT, [], (request): EidReading => {
  const { customer, body } = request
  body.only('documentType', 'front', 'back', 'variantId')
  const shown = documentShown(request)
  if (shown.isExpired) refuse('EID_EXPIRED', 'The document has expired.')
  if (shown.holder.emiratesId !== customer.facts.emiratesId) refuse('EID_NOT_OWN', 'This is somebody else’s document.')
  const appRefId = newReference(customer)
  Object.assign(applyingOf(customer), {
    appRefId,
    offered: variantOf(customer, body.text('variantId')),
    creditLimit: undefined,
  })
  return eidReadingOf(shown, appRefId)
})

answers.on('POST', Endpoints.CARD_ONBOARDING_EID_CONFIRM_ENDPOINT, [], (request): Identity => {
  const { customer } = request
  const applying = applicationIn(request)
  // Counts the words of the name: "Karim Nassar" has two and needs the check, "Dana Yousef Akel"
  // has three and doesn't.
  const enameCheckRequired = customer.facts.name.split(' ').length < 3
  // Newcomers leave here without a limit, so they can't submit until the eligibility check has set
  // one.
  if (!isHolder(customer)) return { ...assumed({ dataCollectionRequired: true }), enameCheckRequired }
  applying.creditLimit = limitFor(customer.facts.salary)
  return assumed({ dataCollectionRequired: false, creditLimit: applying.creditLimit })
})

/**
 * The employer ids are numbered after sorting, so adding a name shifts the ids of those behind it.
 */
const employers = [...new Set(people.map(({ employer }) => employer).filter(Boolean)), 'Marsa Trading'].sort()

answers.on('GET', Endpoints.CARD_ONBOARDING_COMPANY_LIST_ENDPOINT, [], (): Company[] =>
  employers.map(
    (employerName, at): Company => ({
      employerName,
      pkEmployerId: `E${100 + at}`,
      address: 'Harbour Tower',
      emirate: 'Dubai',
      categoryDesc: 'A',
      offTel1: '040001234',
    }),
  ),
)

answers.on('GET', Endpoints.CARD_ONBOARDING_BANK_LIST_ENDPOINT, [], (): UaeBank[] =>
  branches
    .filter(({ countryCode }) => countryCode === 'AE')
    .map(({ bankName, bankCode = '' }): UaeBank => ({ name: bankName, uaeftsCode: bankCode })),
)

answers.on(
  'GET',
  Endpoints.CARD_ONBOARDING_VELMORA_ACCOUNTS_ENDPOINT,
  [],
  ({ customer }): ResponseOf<typeof getOBVelmoraAccounts> =>
    customer.accounts
      .filter(({ currency, status }) => currency === 'AED' && status === 'ACTIVE')
      .map(({ number }) => ({ accountNo: number })),
)

answers.on(
  'GET',
  Endpoints.CARD_ONBOARDING_VALIDATE_VELMORA_ACC_ENDPOINT,
  ['accountNumber'],
  ({ customer, params }): ResponseOf<typeof postValidateVelmoraAccount> =>
    assumed({ valid: customer.accounts.some(({ number }) => number === params.accountNumber) }),
)

answers.on(
  'POST',
  Endpoints.CARD_ONBOARDING_VALIDATE_IBAN_ENDPOINT,
  [],
  ({ body }): ResponseOf<typeof postValidateIBAN> => {
    // The format is tested before the bank is looked up, and a well-formed IBAN still counts as
    // invalid if no listed branch belongs to it.
    const branch = isIban(body.text('value')) ? branchOfIban(body.text('value')) : undefined
    return assumed({ valid: Boolean(branch), bankName: branch?.bankName })
  },
)

/**
 * Kept apart from the application so that the check of an alternative card can reuse it. The
 * initial 0 is below the minimum of every card.
 */
const statedSalary = remember((_customer: Customer) => ({ salary: 0 }))

/**
 * Decides on one card and stores the outcome for the final step. With a salary of 9,000, the card
 * that asks for 15,000 fails, and the one from 5,000 is offered instead. With 4,000 nothing is
 * left and the answer is a decline.
 */
function decide(request: CustomerRequest): Eligibility {
  const { customer, body } = request
  const applying = applicationIn(request)
  const { salary } = statedSalary(customer)
  const offered = variantOf(customer, body.text('variantId'))
  const creditLimit = salary >= offered.minSalary ? limitFor(salary) : undefined
  // The limit is stored even when undefined, so a failed check removes the limit of an earlier
  // successful one.
  Object.assign(applying, { offered, creditLimit })
  const { appRefId } = applying
  // Testing for truth is enough, as the lowest accepted salary of 5,000 already gives a limit of
  // 7,500.
  if (creditLimit) return { appRefId, ...assumed({ status: 'APPROVED' as const, creditLimit }) }
  // A partner's card needs the partner's id first, so it can't be offered as an alternative.
  const others = notHeld(customer).filter(
    ({ minSalary, options }) => minSalary <= salary && !options.includes('RODE_ID'),
  )
  const status = others.length ? ('NEXT_BEST_CARD' as const) : ('DECLINED' as const)
  return { appRefId, ...assumed({ status, nextBestCards: others.map(asEligible) }) }
}

answers.on('POST', Endpoints.CARD_ONBOARDING_CHECK_ELIGIBILITY_ENDPOINT, [], (request): Eligibility => {
  request.body.only(
    ...['appRefId', 'variantId', 'employmentDetails', 'accountDetails', 'residentSince?', 'nameAsPerPassport?'],
  )
  // The salary must be stored first, because the decision reads it from there and not from the
  // request.
  statedSalary(request.customer).salary = request.body.record('employmentDetails').number('salary')
  return decide(request)
})
// The app sends no salary this time; the one from the first check still applies.
answers.on('POST', Endpoints.CARD_ONBOARDING_NEXT_CARD_ELIGIBILITY_ENDPOINT, [], (request): Eligibility => {
  request.body.assumed('appRefId', 'variantId')
  return decide(request)
})

answers.on('POST', Endpoints.CARD_ONBOARDING_APPLY_CARD_ETP_ENDPOINT, [], (request): CardApplicationResult => {
  const { bank, customer, body, confirm } = request
  body.only(
    ...['selectedCard', 'sendToRode', 'creditLimitConsent', 'digitalCardConsent', 'payProtectConsent'],
    ...['communicationsConsent', 'dealsConsent', 'appRefId?', 'otp', 'challengeToken'],
  )
  // Confirming comes before any change, so if it throws, the application is still open for another
  // try.
  confirm()
  const applying = applicationIn(request)
  const { offered, creditLimit: limit, appRefId } = applying
  // The card must be the one last checked, otherwise a limit worked out for one card could be used
  // for another.
  if (!offered || !limit || offered.product.code !== body.text('selectedCard'))
    return refuse('CM-5003', 'This application has not been checked.')
  // This has to be read before the approval, which makes a newcomer a card holder and would change
  // the answer.
  const journey = isHolder(customer) ? 'ETP' : 'ETB'
  const isWaiting = cardDecision(bank) !== 'Approved at once'
  // Dropping the reference keeps the same application from being submitted twice. The answer below
  // still returns it from the copy taken earlier.
  Object.assign(applying, { appRefId: undefined, isWaiting })

  const Reject = () => void (applying.isWaiting = false)
  // This may run long after the request, when the back office approves, so it works with the card,
  // limit and consents captured here.
  const Approve = () => {
    applying.isWaiting = false
    const card = issueCard(customer, offered.product, bank.clock, {
      limit,
      status: body.flag('digitalCardConsent') ? 'DIGITAL' : 'INACTIVE',
    })
    payProtectOf(card).subscribed = body.flag('payProtectConsent')
  }
  // Until one of the two choices is made, the waiting flag keeps the list of eligible cards empty.
  if (isWaiting) bank.backOffice.ask(`Application for the ${offered.product.name}`, customer, { Approve, Reject })
  else Approve()
  return {
    finalPageType: `${isWaiting ? 'THANK_YOU' : 'CONGRATS'}_${journey}`,
    appRefId,
    isAnnualFeeApplied: offered.annualFee > 0,
  }
})

customers.add({
  userName: 'karim.card',
  name: 'Karim Nassar',
  gender: 'M',
  nationality: 'LB',
  note: 'Has no credit card yet. A salary under 15,000 gets a lesser card, one under 5,000 none. Any email is a Rode ID.',
})

customers.add({
  userName: 'dana.card',
  name: 'Dana Yousef Akel',
  segment: 'OZA',
  note: 'Oza, without a credit card: her home offers one.',
})

media.animations(/ozaCreditCardCashback/)
