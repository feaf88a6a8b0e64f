import type { Amount } from '@/core/utils/amounts'
import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'
import type { Currency, Frequency, OrderType, Purpose } from '../shared/vocabulary'
import type { ELIGIBLE } from './moneyTransferConstants'

/** A beneficiary, or one of the customer's own accounts in the shape of one. */
export type Payee = Omit<Beneficiary, 'status'> & { status?: string; availableBalance?: Amount }

export type MissingFields = Record<string, 'missing' | 'additional' | 'incorrect'>

type FieldsResult = {
  missingFields?: { fieldName: string; missing?: boolean }[]
  additionalFields?: { fieldName: string; missing?: boolean }[]
  incorrectFields?: { fieldName: string; incorrect?: boolean }[]
}
export type JudgedBeneficiary = Beneficiary & {
  inftEligibilityResult?: FieldsResult
  quickRemitEligibilityResult?: FieldsResult
}

export type ExchangeRateRequest = {
  accountNumber?: string
  accountCurrency: string
  transactionCurrency: string
  transactionAmount?: string
  dealNumber?: string
  localCurrencyConversionRateRequired?: string
}

export type ExchangeRate = {
  /** What one unit of the transfer's currency costs in the source's. */
  exchangeRate: number
  /** The same for a dirham, in which charges are quoted. */
  localCurrencyExchangeRate?: number
  dealNumber?: string
  dealEnquiry?: { dealCurrency: string }
}

/** In dirhams. */
export type ServiceCharges = {
  localTransactionCharge?: number
  internationalTransactionCharge?: number
  coreBankTransactionFee?: number
}

export type Verdict = {
  status: ELIGIBLE
  errorCode?: string
  errorMessage?: string
  /** What arrives, and how much of it one unit of the transfer's currency buys. */
  received?: { amount: number; currency: string; rate: number }
  /** What a quick remit takes from the source, and the charge in that. */
  qrDetails?: { accountCurrencyAmount: number; charge: number }
}

/** By the service code of each way that the bank has judged. */
export type Eligibility = Partial<Record<string, Verdict>>

export type Promotion = {
  promoCode?: string
  heading: string
  description: string
  headingAr?: string
  descriptionAr?: string
  enabled: boolean
  waivesCharge?: boolean
}

/** `nextWorkingDay` is written as 31-12-2026. */
export type HolidayInfo = { nextWorkingDay?: string; holidays?: string[] }

export type PaymentSchedule = {
  type: OrderType
  transferDate?: string
  startDate?: string
  endDate?: string
  frequency?: Frequency
}

/** What the bank has said about the very transfer that is in the form; absent while it is asked, and after a failure. */
export type Quotes = {
  currencies?: Currency[] | null
  serviceCharges?: ServiceCharges | null
  exchangeRate?: ExchangeRate | null
  paymentEligibilityResponse?: Eligibility | null
  promoCodesList?: Promotion[] | null
  /** The way of sending that the offers were asked for. */
  promotedType?: string
  purposeOfPayments?: Purpose[] | null
}
