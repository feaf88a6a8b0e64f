import type { UnknownAction } from 'redux'
import type { Source } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { accLoanDep, cards, insurance, insuranceRenewal } from '@/features/products/holdings/state'
import {
  CRITICAL_ILLNESS_INSURANCE_KEY,
  INSURANCE_JOURNEY,
  type PaymentTypes,
  TERM_LIFE_INSURANCE_KEY,
} from './constants'

export type Code = { id: string; description: string }

export type LifeKey = typeof TERM_LIFE_INSURANCE_KEY | typeof CRITICAL_ILLNESS_INSURANCE_KEY
export type Premiums = { monthlyPremium: number; yearlyPremium: number }
export type LifeProduct = Premiums & {
  key: LifeKey
  defaultPolicyTerm: number
  minPolicyTerm: number
  maxPolicyTerm: number
}

export type Eligibility = {
  /** Whether the customer can buy term life and critical illness. */
  isValid?: boolean
  isEligibleForMotorInsurance?: boolean
  isEligibleForHomeInsurance?: boolean
  isEligibleForPetInsurance?: boolean
  customersAge?: number
  gender?: string
  products?: LifeProduct[]
}

export type PaymentSource = Source & { branch?: string; encryptedCardNumber?: string }
/** The account or card from which a premium is debited. */
export type Payer =
  | { transactionType: typeof PaymentTypes.CREDIT_CARD; cardNumber?: string }
  | { transactionType: typeof PaymentTypes.ACCOUNT; fromAccount?: string; fromAccountBranch?: string }
/** What the customer has ticked and confirmed before a premium is debited. */
export type PaymentConsent = Record<'isDisclaimerAgreed' | 'isPaymentConfirmed', boolean>
export type PaymentOptions = { accounts?: PaymentSource[]; cards?: PaymentSource[]; suggestedAccount?: PaymentSource }

export type InsuranceProfile = {
  name?: string
  birthday?: string
  primaryEmail?: string
  mobile?: string
  nationalityCode?: string
  gender?: string
  eid?: string
  eidExpiry?: string
}

export type PortfolioPolicy = {
  policyNumber: string
  insuranceType: keyof typeof INSURANCE_JOURNEY
  product?: string
  policyExpiryDate?: string
  vehicleMake?: string
  vehicleModel?: string
  petName?: string
  claimId?: number
  claimStatus?: string
  claimReferenceNumber?: string
  claimSubmittedDate?: string
  resumeRouteId?: string
}

/** The response to a successful payment of a premium. */
export type IssuedPolicy = { policyNumber?: string; transactionRefNo?: string }

/** The insurer's endpoints respond without the gateway's envelope. */
export const insurer = (name: string) => ({ whole: true, types: { failure: `${name}_ERROR` } })

/** For a list. Without entries, the insurer may return an empty body. */
export const asList = { response: (body: unknown) => (Array.isArray(body) ? body : []) }

export type MergedSelectState<Item> = Partial<Item>

/** A reducer that merges each selection into its state. */
export const mergedSelection =
  <Item extends object>(select: { type: string; (item: Item): unknown }, ...clears: { type: string }[]) =>
  (state: MergedSelectState<Item> = {}, action: UnknownAction): MergedSelectState<Item> => {
    if (action.type === select.type) return { ...state, ...(action.payload as Item) }
    return clears.some(({ type }) => type === action.type) ? {} : state
  }

/** Dispatched at the start of each motor purchase, renewal and claim, so that no data of another car is reused. */
export const clearAllJourneyData = defineAction('CLEAR_ALL_JOURNEY_DATA_REQUEST')

export const insuranceEligibility = defineRead<void, Eligibility>(
  'ELIGIBILITY',
  () => get(Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA),
  { needsData: true },
)

export const paymentOption = defineRead<void, PaymentOptions>(
  'PAYMENT_OPTIONS',
  () => get(Endpoints.GET_INSURANCE_PAYMENT_OPTIONS),
  {
    types: { failure: 'PAYMENT_OPTIONS_ERROR' },
    showsMoney: true,
    response: (body: { data?: { source?: PaymentOptions } }) => body.data?.source ?? {},
  },
)

export const userProfile = defineRead<void, InsuranceProfile>(
  'USER_PROFILE',
  () => get(Endpoints.MOTOR_GET_USER_PROFILE),
  { types: { failure: 'USER_PROFILE_ERROR' }, needsData: true },
)

export const customerPortfolio = defineRead<void, PortfolioPolicy[]>(
  'CUSTOMER_PORTFOLIO',
  () => get(Endpoints.GET_CUSTOMER_PORTFOLIO),
  { types: { failure: 'CUSTOMER_PORTFOLIO_ERROR' } },
)

const codeList = (name: string, list: string) =>
  defineRead<void, Code[]>(name, () => get(`${Endpoints.MOTOR_INSURANCE_MASTER}?list=${list}`), {
    lasts: true,
    response: (body: { oicGenericCodeList?: Code[] }) =>
      body.oicGenericCodeList?.filter(({ description }) => description),
  })

export const yearsOfExp = codeList('MOTOR_MASTER_DRIVING_EXP', 'OIC_DRIVING_EXP')
export const modelYear = codeList('MOTOR_MASTER_YEAR', 'OIC_YEAR')
export const motorMasterPlaceOfRegistration = codeList(
  'MOTOR_MASTER_PLACE_OF_REGISTRATION',
  'OIC_PLACES_OF_REGISTRATION',
)
export const causeOfExp = codeList('MOTOR_MASTER_CAUSE_OF_LOSS', 'OIC_CAUSE_OF_LOSS')
export const motorMortgageBanks = codeList('MOTOR_MORTGAGE_BANKS', 'OIC_MORTGAGE_BANK')
export const motorMortgageCountries = codeList('MOTOR_MORTGAGE_COUNTRIES', 'OIC_COUNTRY')

/** The reads that change when a premium is paid. */
export const purchaseReads = [accLoanDep, cards, insurance, insuranceRenewal, customerPortfolio]
