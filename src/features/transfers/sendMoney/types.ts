import type { Amount } from '@/core/utils/amounts'
import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'
import type { Currency, Frequency, OrderType, Purpose } from '../shared/vocabulary'
import type { ELIGIBLE } from './moneyTransferConstants'

/** A beneficiary, or one of the customer's own accounts in the same format. */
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
  /** The price of one unit of the transfer's currency in the source's currency. The bank may not know it. */
  exchangeRate?: number
  /** The same for a dirham, the currency of the charges. */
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
  /** The received amount, and what one unit of the transfer's currency buys. */
  received?: { amount?: number; currency?: string; rate?: number }
  /** The debit of a quick remit, including the charge, in the source's currency. */
  qrDetails?: { accountCurrencyAmount: number; charge?: number }
}

/** The bank's verdicts by service code. */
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

/** The bank's responses for the current content of the form. Missing while they load, and after a failure. */
export type Quotes = {
  currencies?: Currency[] | null
  serviceCharges?: ServiceCharges | null
  exchangeRate?: ExchangeRate | null
  paymentEligibilityResponse?: Eligibility | null
  promoCodesList?: Promotion[] | null
  /** The service type that the promotions were fetched for. */
  promotedType?: string
  purposeOfPayments?: Purpose[] | null
}
