/*
 * Prices and sells term life and critical illness cover, and tells the app which kinds of
 * insurance a customer may buy. `premiumsOf` holds the formula and the limits, and the
 * eligibility, premium and purchase routes all go through it. `priced` applies it to the products
 * in a request with the age that the bank knows, so a purchase is charged at a newly worked out
 * price and not at one sent by the app.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Eligibility, IssuedPolicy, Premiums } from '../../../src/features/insuranceOnboarding/shared/state'
import { answers, assumed, type CustomerRequest, customers, refuse } from '../../answering'
import { cents, DAY } from '../../bank/numbers'
import { addPolicy, ageOf, debit } from './policies'

/** Term life and critical illness insurance, and the types of insurance that the customer can buy. */

const ENDS_AT_AGE = 70
/**
 * Used for the first prices that the app shows, before the customer picks a cover.
 */
const DEFAULT_COVER = 500_000

/**
 * For `TI` with a cover of 500,000, ten years and age 30, the month costs 5 × 0.3 × 30 × 120 / 100
 * = 54. The year costs eleven months, here 594.
 */
function premiumsOf(key: string, cover: number, term: number, age: number): Premiums {
  // The term may end exactly at the age limit: ten years pass at 60 and are refused at 61.
  if (term < 1 || age + term > ENDS_AT_AGE || cover < 50_000) refuse('INVALID_REQUEST', 'This cover is not offered.')
  const monthlyPremium = cents(((cover / 100_000) * (key === 'TI' ? 0.3 : 0.55) * age * (100 + term * 2)) / 100)
  return { monthlyPremium, yearlyPremium: cents(monthlyPremium * 11) }
}

/**
 * Keeps each product beside its premiums for the purchase. One product outside the limits refuses
 * the whole request.
 */
const priced = ({ bank, customer, body }: CustomerRequest<never>) =>
  body.list('products').map((product) => ({
    product,
    ...premiumsOf(
      product.text('key'),
      product.number('lifeCover'),
      product.number('maxPolicyTerm'),
      ageOf(customer, bank),
    ),
  }))

/**
 * Rounds after adding, so that fractions left by the addition don't reach the account.
 */
const sumOf = (entries: Premiums[], name: keyof Premiums) => cents(entries.reduce((sum, entry) => sum + entry[name], 0))

answers.on('GET', Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA, [], ({ bank, customer }): Eligibility => {
  const customersAge = ageOf(customer, bank)
  const isAdult = customer.facts.segment !== 'OZA_PIM' && customersAge >= 18
  // The limit of 60 matches the default term of ten years. Above it `premiumsOf` would refuse and
  // the whole answer would fail, so an older customer gets an empty list of products but can still
  // buy the other kinds.
  const isValid = isAdult && customersAge <= 60
  // At 40 the longest term is 25 years, at 50 it is 20, and at 60 it equals the default of 10.
  const terms = { defaultPolicyTerm: 10, minPolicyTerm: 1, maxPolicyTerm: Math.min(25, ENDS_AT_AGE - customersAge) }
  return {
    isValid,
    isEligibleForMotorInsurance: isAdult,
    isEligibleForHomeInsurance: isAdult,
    isEligibleForPetInsurance: isAdult,
    customersAge,
    gender: customer.facts.gender,
    products: isValid
      ? (['TI', 'CI'] as const).map((key) => ({ key, ...terms, ...premiumsOf(key, DEFAULT_COVER, 10, customersAge) }))
      : [],
  }
})

answers.on('POST', Endpoints.GET_INSURANCE_PREMIUM, [], (request): { products: Premiums[] } => {
  request.body.only('products')
  for (const product of request.body.list('products'))
    product.only('key', 'defaultPolicyTerm', 'maxPolicyTerm', 'minPolicyTerm', 'lifeCover')
  return {
    products: priced(request).map(({ monthlyPremium, yearlyPremium }) => ({ monthlyPremium, yearlyPremium })),
  }
})

answers.on('POST', Endpoints.SUBMIT_INSURANCE, [], (request): IssuedPolicy => {
  const { bank, customer, body } = request
  body.only(...['isKFSReadAndAgreed', 'isSharePersonalDetailsAgreed', 'products', 'beneficiaries', 'account?', 'card?'])
  for (const product of body.list('products')) product.only('key', 'lifeCover', 'maxPolicyTerm', 'premiumFrequency')
  const entries = priced(request)
  // The first product's frequency holds for all of them; anything other than `Monthly` is charged
  // for the year.
  const frequency = entries[0]?.product.text('premiumFrequency')
  const due = frequency === 'Monthly' ? 'monthlyPremium' : 'yearlyPremium'
  const shares = body.list('beneficiaries').reduce((sum, one) => sum + one.number('share'), 0)
  // Checked before the debit, so wrong shares cost nothing.
  if (shares !== 100) refuse('INVALID_REQUEST', 'The shares must add up to 100.')
  // The account is used if both an account and a card are sent.
  const from = body.all.account ? body.record('account').text('number') : body.record('card').text('cardAccountNumber')
  // One debit covers all products, while each of them becomes a policy of its own below.
  const transactionRefNo = debit(request, from, sumOf(entries, due), 'Life insurance premium')
  const [first] = entries.map(({ product, ...premiums }) => {
    const starts = bank.clock()
    // A year counts as 365.25 days to allow for leap years, so ten years are 3652.5 days.
    const ends = starts + product.number('maxPolicyTerm') * 365.25 * DAY
    const name = product.text('key') === 'TI' ? 'Term life' : 'Critical illness'
    return addPolicy(
      bank,
      customer,
      { kind: 'LIFE', name, cover: product.number('lifeCover'), premium: premiums[due], starts, ends },
      { frequency },
    )
  })
  // Only the first policy's number is returned, even if several were added.
  return assumed({ policyNumber: first?.number, transactionRefNo })
})

customers.add({
  userName: 'abdulla',
  name: 'Abdulla Rashed',
  gender: 'M',
  born: '1958-05-20',
  wealth: 1,
  note: 'Is too old for life insurance.',
})
