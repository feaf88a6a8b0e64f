/*
 * Holds what the insurances have in common and answers requests for the portfolio, payment
 * options, profile and e-mails. In a sale, withVat sets the price, payPremium debits the customer
 * and returns a reference, and addPolicy puts the policy on the customer. Further details sit
 * apart from the policy object, in particulars, and are joined to it again when policies are
 * listed. An e-mail is only noted, as a subject line kept per customer.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { MotorClaimProgress } from '../../../src/features/insuranceOnboarding/claim/state'
import type { PolicyRecord } from '../../../src/features/insuranceOnboarding/portfolio/state'
import type {
  InsuranceProfile,
  PaymentOptions,
  PortfolioPolicy,
} from '../../../src/features/insuranceOnboarding/shared/state'
import { answers, assumed, type CustomerRequest, refuse, remember, whole, Whole } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { Customer, type Policy } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { sourceOf, sourcesOf } from '../../bank/sources'
import { dayOf } from '../../bank/statement'
import { vaultOf } from '../profile/vault'

/** Shared by all insurances: eligibility, payment of premiums, and policies. */

const VAT = 0.05
const YEAR = 365.25 * DAY

export const ageOf = ({ facts }: Customer, bank: Bank) => Math.floor((bank.clock() - Date.parse(facts.born)) / YEAR)

/**
 * VAT is taken from the rounded premium, so the two amounts shown add up to the total: a net 200
 * gives 200, 10 and 210.
 */
export function withVat(net: number) {
  const premium = cents(net)
  const vat = cents(premium * VAT)
  return { premium, vat, total: cents(premium + vat) }
}

const counter = remember((_bank: Bank) => ({ last: 70_000 }))
/**
 * Pet applications, policies and payment references draw from this one counter, so they never
 * share a number within a bank. The first is 70001.
 */
export const nextNumber = (bank: Bank) => ++counter(bank).last

/** Quotations are valid for 30 days. */
export const isCurrent = (bank: Bank, { createdDate }: { createdDate?: string }) =>
  Date.parse(createdDate ?? '') + 31 * DAY > bank.clock()

/** Parses a date in the insurer's format: 05/12/2026. */
export const momentOf = (day: string) =>
  Date.parse(day.split('/').reverse().join('-')) || refuse('INVALID_REQUEST', 'This is no day.')

/** The messages sent to the customer or to the insurance team. */
export const insuranceMailsOf = remember((_customer: Customer): string[] => [])
export const mail = (customer: Customer, subject: string) => void insuranceMailsOf(customer).push(subject)

type Particulars = Partial<
  Pick<
    PortfolioPolicy,
    'vehicleMake' | 'vehicleModel' | 'petName' | 'claimStatus' | 'claimReferenceNumber' | 'claimSubmittedDate'
  >
> & {
  claim?: MotorClaimProgress
  /** The quotation whose documents belong to the policy. */
  quoteId?: string
  needsDocuments?: boolean
  frequency?: string
}
/**
 * Keyed by the policy object itself: a copy of a policy would not find these details, and an entry
 * can be freed together with its policy.
 */
const particulars = new WeakMap<Policy, Particulars>()

/**
 * A policy that did not come through addPolicy gets its entry on first use, and a motor policy
 * then gets a default car. The stored object itself is returned, so changes to it last.
 */
export function particularsOf(policy: Policy) {
  if (!particulars.has(policy))
    particulars.set(policy, policy.kind === 'MOTOR' ? { vehicleMake: 'Sahel', vehicleModel: 'Rover S' } : {})
  return particulars.get(policy)!
}

/**
 * Sets the particulars at once, so a motor policy added without a car has none, not the default
 * one. Numbers look like PET70003: the first three letters of the kind, then the counter.
 */
export function addPolicy(
  bank: Bank,
  customer: Customer,
  facts: Omit<Policy, 'number' | 'insurer'>,
  more: Particulars = {},
) {
  const policy = { ...facts, number: `${facts.kind.slice(0, 3)}${nextNumber(bank)}`, insurer: 'Sidra Insurance' }
  customer.policies.push(policy)
  particulars.set(policy, more)
  return policy
}

export const policyNumbered = (customer: Customer, number: string) =>
  customer.policies.find((policy) => policy.number === number) ??
  refuse('INVALID_REQUEST', 'This policy is not one of yours.')

/**
 * The currency is checked before paying, and the reference is drawn afterwards, so a payment that
 * throws uses up no number.
 */
export function debit({ bank, customer }: CustomerRequest<never>, from: string, amount: number, description: string) {
  const source = sourceOf(customer, from)
  if (source.currency !== 'AED') refuse('TN-4102', 'Premiums are paid in dirhams.')
  bank.pay(source, amount, description)
  return `INS${nextNumber(bank)}`
}

/** Debits a premium after checking the one-time password. */
export function payPremium(request: CustomerRequest<never>, amount: number, description: string) {
  const { body } = request
  if (!body.flag('isDisclaimerAgreed')) refuse('INVALID_REQUEST', 'The disclaimer was not accepted.')
  // A card number wins over an account when both are sent.
  return debit(request, body.text('cardNumber', '') || body.text('fromAccount'), amount, description)
}

/**
 * Callers must leave out TRAVEL policies, which the cast below rules out for the type checker
 * only. A claimId of 0 means that there is no claim.
 */
export function listed(policy: Policy): PortfolioPolicy {
  const { claim, vehicleMake, vehicleModel, petName, claimStatus, claimReferenceNumber, claimSubmittedDate } =
    particularsOf(policy)
  return {
    policyNumber: policy.number,
    insuranceType: `${policy.kind as Exclude<Policy['kind'], 'TRAVEL'>}_INSURANCE`,
    policyExpiryDate: dayOf(policy.ends),
    claimId: claim?.claimId ?? 0,
    resumeRouteId: claim?.resumeRouteId,
    ...{ vehicleMake, vehicleModel, claimStatus, claimSubmittedDate },
    ...assumed({ product: policy.name, petName, claimReferenceNumber }),
  }
}

answers.on('GET', Endpoints.GET_CUSTOMER_PORTFOLIO, [], ({ customer }): PortfolioPolicy[] =>
  customer.policies.filter(({ kind }) => kind !== 'TRAVEL').map(listed),
)

const motorRecordOf = (policy: Policy): PolicyRecord => ({
  policyIssuer: policy.insurer,
  product: policy.name,
  vehicleMake: particularsOf(policy).vehicleMake,
  vehicleModel: particularsOf(policy).vehicleModel,
  policyEffectiveDate: dayOf(policy.starts),
  policyExpiryDate: dayOf(policy.ends),
  ...assumed({ policyNumber: policy.number }),
})
/**
 * The term is rounded to the nearest year because a policy may end a day short: 364 days are 0.997
 * years and count as 1, where rounding down would give 0.
 */
const lifeRecordOf = (policy: Policy): PolicyRecord => ({
  totalPremiumPaid: policy.premium,
  premiumCurrency: 'AED',
  premiumFrequency: particularsOf(policy).frequency ?? 'Yearly',
  paymentTermInYrs: Math.round((policy.ends - policy.starts) / YEAR),
  ...assumed({ policyNumber: policy.number, product: policy.name, insuranceCover: policy.cover }),
})
/**
 * Any kind but LIFE gets the motor shape, so another kind would need its own builder here.
 */
const recordsOf = ({ policies }: Customer, wanted: Policy['kind']): Whole<PolicyRecord[]> =>
  whole(policies.filter(({ kind }) => kind === wanted).map(wanted === 'LIFE' ? lifeRecordOf : motorRecordOf))

answers.on(
  'GET',
  Endpoints.LIFE_INSURANCE_ENDPOINT(),
  [],
  ({ customer }): Whole<PolicyRecord[]> => recordsOf(customer, 'LIFE'),
)
answers.on(
  'GET',
  Endpoints.MOTOR_INSURANCE_ENDPOINT(),
  [],
  ({ customer }): Whole<PolicyRecord[]> => recordsOf(customer, 'MOTOR'),
)

answers.on('GET', Endpoints.GET_INSURANCE_PAYMENT_OPTIONS, [], ({ customer }): { source: PaymentOptions } => {
  // Offers only accounts in AED, because debit refuses a source in any other currency.
  const { accounts, cards, suggestedAccount } = sourcesOf(customer, {
    accounts: ({ currency }) => currency === 'AED',
    withCards: true,
  })
  return {
    source: {
      accounts: accounts.map(({ accountNumber, availableBalance, currency, ...names }) => ({
        ...{ accountNumber, availableBalance, currency, branch: '001' },
        ...assumed(names),
      })),
      cards: cards.map(({ cardNo, encryptedCardNumber, availableCreditLimit, currency, ...names }) => ({
        ...{ cardNo, encryptedCardNumber, availableCreditLimit, currency },
        ...assumed(names),
      })),
      ...assumed({ suggestedAccount }),
    },
  }
})

answers.on('GET', Endpoints.MOTOR_GET_USER_PROFILE, [], ({ customer }): InsuranceProfile => {
  const { name, born, email, mobile, nationality, gender, emiratesId } = customer.facts
  // Stays undefined when the vault's latest documents include no EIDA.
  const eidExpiry = vaultOf(customer).latest.find(({ docType }) => docType === 'EIDA')?.expiryDate
  return {
    name,
    birthday: born,
    primaryEmail: email,
    mobile,
    nationalityCode: nationality,
    ...assumed({ gender, eid: emiratesId, eidExpiry }),
  }
})

answers.on('POST', Endpoints.INSURANCE_TRIGGER_MAIL, [], ({ customer, body }): void => {
  // Two forms of body arrive here: one with a key, noted as a lead, and one with the
  // handleQuoteEmail flag, where quoteId is read only if the flag is set.
  if (body.all.key) {
    body.assumed('key')
    return mail(customer, `Lead ${body.text('key')}`)
  }
  body.only('handleQuoteEmail', 'quoteId?')
  mail(customer, body.flag('handleQuoteEmail') ? `Quotation ${body.text('quoteId')}` : 'Lead MOTOR')
})
answers.on('POST', Endpoints.INSURANCE_TRIGGER_INITIAL_LEAD_EMAIL, [], ({ customer, body }): void => {
  body.assumed('key')
  mail(customer, `Interest ${body.text('key')}`)
})
answers.on('POST', Endpoints.MARKETPLACE_EMAIL_TRIGGER, [], ({ customer, body }): void => {
  body.only('emailType', 'selectedDate', 'selectedTimeSlot')
  mail(customer, `Call ${body.text('selectedDate')} ${body.text('selectedTimeSlot')}`)
})
