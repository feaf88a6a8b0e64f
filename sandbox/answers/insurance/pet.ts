/*
 * Carries a pet insurance application from its first details to an issued policy, in one list per
 * customer. Saving details creates or updates an entry, quoting dates it, and saving a plan may
 * attach a discount; documents and owner can arrive in either order before issue. The application
 * holds no prices: they are worked out again from the saved details when needed. Issuing the
 * policy or triggering the e-mail closes the application, after which petOf no longer finds it.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { PetApplication, PetBreed, PetPlan, PetQuote } from '../../../src/features/insuranceOnboarding/pet/state'
import type { Code, IssuedPolicy, PortfolioPolicy } from '../../../src/features/insuranceOnboarding/shared/state'
import { answers, assumed, type CustomerRequest, refuse, remember, whole, Whole } from '../../answering'
import { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'
import { addPolicy, isCurrent, listed, mail, momentOf, nextNumber, payPremium, withVat } from './policies'

/** Pet insurance: an application is saved step by step, quoted, and completed with its documents. */

const PROMO_CODE = 'PAWS10'

type Pet = {
  application: PetApplication
  createdDate?: string
  promotedPlan?: string
  documents: string[]
  owner?: string
  isClosed?: boolean
}
const petsOf = remember((_customer: Customer): Pet[] => [])

/**
 * A factor of 0 marks an age that gets no automatic price: plansFor refuses it.
 */
const ages = [
  { id: 'YOUNG', description: 'Less than 1 year', factor: 1.1 },
  { id: 'ADULT', description: '1 to 3 years', factor: 1 },
  { id: 'MATURE', description: '4 to 7 years', factor: 1.3 },
  { id: 'SENIOR', description: '8 years or more', factor: 0 },
]
const breeds = Object.entries({
  DOG: ['Saluki', 'Labrador', 'German Shepherd', 'Poodle'],
  CAT: ['Arabian Mau', 'Persian', 'Siamese'],
}).flatMap(([petType, names]) =>
  names.map((description): PetBreed => ({ id: description, description, ...assumed({ petType }) })),
)

const petOf = (customer: Customer, petId: number) =>
  petsOf(customer).find(({ application, isClosed }) => application.petId === petId && !isClosed) ??
  refuse('INVALID_REQUEST', 'There is no such application.')

type Plan = Required<Omit<PetPlan, 'name'>>

/**
 * Example: an adult dog of weight 10 that is not PURE has a base of 620 × 1 × 1.6 = 992. ESSENTIAL
 * then costs 992 plus 49.60 VAT, or 1,041.60; as the promoted plan it costs 892.80 plus 44.64, or
 * 937.44. A missing weight counts as 1.
 */
function plansFor({ application: { petType, age, weight = 1, breedType } }: Pet, promotedPlan?: string): Plan[] {
  // The || catches both an unknown age and the factor 0, where ?? would let 0 through and make the
  // plans free.
  const factor = ages.find(({ id }) => id === age)?.factor || refuse('INVALID_REQUEST', 'This pet is priced by hand.')
  const base = (petType === 'DOG' ? 620 : 410) * factor * (1 + weight * 0.06) * (breedType === 'PURE' ? 1.1 : 1)
  const plans = [
    ['CARE_PLUS', 2.1, 30_000, 100],
    ['CARE', 1.5, 15_000, 150],
    ['ESSENTIAL', 1, 7500, 250],
  ] as const
  return plans.map(([id, share, annualLimit, excess]) => {
    const { premium, vat, total } = withVat(base * share * (id === promotedPlan ? 0.9 : 1))
    return { id, premium, vat, premiumIncVAT: total, annualLimit, excess }
  })
}

const shown = ({ id, premiumIncVAT, ...more }: Plan): PetPlan => ({ id, premiumIncVAT, ...assumed(more) })

/**
 * Passes no promoted plan, so quotations show full prices even after a code was accepted.
 */
function quoteOf(pet: Pet): PetQuote {
  const { petId, name, ...described } = pet.application
  return {
    quoteId: `PQ${petId}`,
    petDetails: { petId, name, ...assumed(described) },
    plans: plansFor(pet).map(shown),
    ...assumed({ createdDate: pet.createdDate }),
  }
}

/**
 * Finds the application behind a quoteId such as PQ70001 and checks that the quotation is still
 * open. The plan comes back as a function so that a caller can change promotedPlan first and get
 * the price that follows from it.
 */
function chosenIn({ bank, customer, body }: CustomerRequest<never>) {
  const pet = petOf(customer, Number(body.text('quoteId').slice(2)))
  if (!isCurrent(bank, pet)) refuse('INVALID_REQUEST', 'This quotation is no longer open.')
  const plan = () =>
    plansFor(pet, pet.promotedPlan).find(({ id }) => id === body.text('planId')) ??
    refuse('INVALID_REQUEST', 'There is no such plan.')
  return { pet, plan }
}

answers.on(
  'GET',
  Endpoints.PET_INSURANCE_GET_BREED_AGE,
  ['category'],
  ({ params }): Whole<Code[]> =>
    whole(params.category === 'PET_AGE' ? ages.map(({ id, description }) => ({ id, description })) : breeds),
)

answers.on('POST', Endpoints.PET_SAVE_DETAILS, [], ({ bank, customer, body }): Whole<PetApplication> => {
  body.assumed(
    ...['petId', 'name?', 'petType?', 'ownerDetails?', 'resumeRouteId', 'cancelJourney'],
    ...['breedType?', 'breed?', 'age?', 'weight?', 'microChipID?'],
  )
  // A petId of 0 starts a new application; any other number must belong to an open one, or petOf
  // refuses.
  const petId = body.number('petId') || nextNumber(bank)
  if (!body.number('petId')) petsOf(customer).unshift({ application: { petId }, documents: [] })
  const { cancelJourney: _, ...fields } = body.all
  // Merges the sent fields over the saved ones, so a step need not repeat earlier answers. petId
  // is written last, or the 0 of a new application would overwrite its number.
  return whole(Object.assign(petOf(customer, petId).application, fields, { petId }))
})

answers.on('GET', Endpoints.PET_GET_DETAILS, [], ({ customer }): Whole<PetApplication> => {
  // New applications go to the front, so this is the newest. Once it is closed the answer is
  // empty, even if an older one is still open.
  const [last] = petsOf(customer)
  return whole(last && !last.isClosed ? last.application : {})
})

answers.on('POST', Endpoints.PET_GET_QUOTE, [], ({ bank, customer, body }): Whole<PetQuote> => {
  body.assumed('petId')
  const pet = petOf(customer, body.number('petId'))
  // The date is set only when the quotation is not current, so asking again does not extend the
  // period.
  if (!isCurrent(bank, pet)) pet.createdDate = dayOf(bank.clock())
  return whole(quoteOf(pet))
})

answers.on(
  'GET',
  Endpoints.PET_GET_QUOTE,
  [],
  ({ bank, customer }): Whole<PetQuote[]> =>
    whole(
      petsOf(customer)
        .filter((pet) => !pet.isClosed && isCurrent(bank, pet))
        .map(quoteOf),
    ),
)

answers.on('POST', Endpoints.PET_SAVE_PLAN, [], (request): Whole<PetPlan> => {
  request.body.assumed('quoteId', 'planId', 'promoCode?')
  const { pet, plan } = chosenIn(request)
  const code = request.body.text('promoCode', '')
  if (code && code !== PROMO_CODE) refuse('INVALID_REQUEST', 'This code is not valid.')
  // Must be set before plan() runs, which reads it. Saving again without a code removes an earlier
  // discount.
  pet.promotedPlan = code && request.body.text('planId')
  return whole(shown(plan()))
})

answers.on('POST', Endpoints.PET_INSURANCE_DOCS, [], ({ customer, body }): void => {
  body.only('documentType', 'frontDocument', 'backDocument?', 'petId')
  body.file('frontDocument')
  petOf(customer, body.number('petId')).documents.push(body.text('documentType'))
})

answers.on('POST', Endpoints.PET_SAVE_OWNER_DETAILS, [], ({ customer, body }): void => {
  body.assumed('petId', 'owner')
  petOf(customer, body.number('petId')).owner = body.record('owner').text('identity_number')
})

answers.on('POST', Endpoints.PET_EMAIL_TRIGGER, [], ({ customer, body }): void => {
  body.assumed('petId', 'emailType')
  petOf(customer, body.number('petId')).isClosed = true
  mail(customer, `Pet ${body.text('emailType')}`)
})

answers.on(
  'GET',
  Endpoints.PET_POLICY_DETAILS,
  [],
  ({ customer }): Whole<PortfolioPolicy[]> => whole(customer.policies.filter(({ kind }) => kind === 'PET').map(listed)),
)

answers.on('POST', Endpoints.PET_ISSUE_POLICY, [], (request): IssuedPolicy => {
  const { bank, customer, body, confirm } = request
  body.assumed(
    ...['quoteId', 'planId', 'policyStartDate', 'isDisclaimerAgreed', 'isPaymentConfirmed', 'transactionType'],
    ...['cardNumber?', 'fromAccount?', 'fromAccountBranch?', 'otp', 'challengeToken'],
  )
  // Must come before the payment, as payPremium does not call it.
  confirm()
  const { pet, plan } = chosenIn(request)
  const { premiumIncVAT: premium, annualLimit: cover } = plan()
  if (!pet.owner || !pet.application.microChipID || !pet.documents.includes('VACCINATION_CARD'))
    refuse('INVALID_REQUEST', 'The application is not complete.')
  // Read before the payment, like the check above, so that a refusal costs the customer nothing.
  // 05/12/2026 means 5 December 2026, and a policy starting then ends on 4 December 2027, since
  // the first day counts.
  const starts = momentOf(body.text('policyStartDate'))
  const transactionRefNo = payPremium(request, premium, 'Pet insurance premium')
  // Closed only after the payment went through, so a debit that throws leaves the application open
  // for another try.
  pet.isClosed = true
  const policy = addPolicy(
    bank,
    customer,
    { kind: 'PET', name: 'Pet insurance', cover, premium, starts, ends: starts + 364 * DAY },
    { petName: pet.application.name },
  )
  return { policyNumber: policy.number, transactionRefNo }
})
