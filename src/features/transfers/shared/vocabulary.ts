/** The requests and responses that all transfer journeys share. */
import type { Source } from '@/core/journey/sources'
import { type Amount, decimalsOf, rateText } from '@/core/utils/amounts'
import type { BeneficiaryDetails } from '@/features/beneficiaries/shared/vocabulary'

/** Who pays the banks' charges. */
export const ChargeBearer = {
  SENDER: 'O',
  RECIEVER: 'B',
  SHARED: 'U',
} as const
export type ChargeBearer = (typeof ChargeBearer)[keyof typeof ChargeBearer]

export const InvestmentCurrency = {
  XAU: 'XAU',
  XAG: 'XAG',
} as const

export const isCcyXauXag = (currency?: string) =>
  currency === InvestmentCurrency.XAU || currency === InvestmentCurrency.XAG

/** The smallest amount of silver, in ounces. */
export const XAG_LIMIT = 100

/** The bank accepts no more decimals, whatever the currency. */
export const AMOUNT_DECIMALS = 2
export const decimalsTaken = (currency?: string) => Math.min(AMOUNT_DECIMALS, decimalsOf(currency))

export type Currency = {
  code: string
  description?: string
  quickRemitEnabled?: boolean
  swiftTransferEnabled?: boolean
}

export type TransferSource = Source & { currency: string; encryptedCardNumber?: string }

/** The accounts and cards to pay from, the customer's accounts to pay to, and the transfer's number. */
export type SourcesAnswer = {
  source?: {
    accounts?: TransferSource[]
    cards?: TransferSource[]
    suggestedAccount?: TransferSource
    suggestedCard?: TransferSource
  }
  destination?: { accounts?: TransferSource[] }
  financialTxnNumber?: string
}

export const PAY_NOW = 'PN'
export const PAY_LATER = 'PL'
export const STANDING_INSTRUCTION = 'SI'
export type OrderType = typeof PAY_NOW | typeof PAY_LATER | typeof STANDING_INSTRUCTION

export type Frequency = 'WEEKLY' | 'FORTNIGHTLY' | 'MONTHLY' | 'QUARTERLY'

/** The bank refuses an order with this code if it needs a one-time password. */
export const OTP_REQUIRED_ERROR_CODE = 'TN-2FA-REQUIRED'

/** The displayed exchange rate or the deal's rate isn't valid for this order. */
export const RATE_DOES_NOT_HOLD = 'TN-4200'

/** The beneficiary's bank can't be reached with this kind of transfer. */
export const NOT_REACHED = 'TN-4004'

/** Sent as a whole, because some of the bank's lists have no codes. */
export type Purpose = { purposeCode?: string; purposeDesc?: string }

/** The payload of every transfer, including quick remits. */
export type TransferRequest = Purpose & {
  /** A `TransferType`. Missing for a quick remit, which has its own endpoint. */
  serviceType?: string
  /** Returned with the accounts to pay from, and valid for one transfer. */
  finTxnNo: string
  /** An account's number, or a card's encrypted one. */
  fromAccount: string
  /** The customer's own account, for a transfer without a beneficiary. */
  toAccount?: string
  beneficiaryId?: string
  amount: string
  /** The currency of the amount. */
  currency: string
  chargeBearer?: ChargeBearer
  paymentNote?: string
  sourceOfFund?: string
  dealNumber?: string
  promoCode?: string
  /** Defaults to now. Days have the format 2026-12-31. */
  orderType?: OrderType
  startDate?: string
  endDate?: string
  frequency?: Frequency
  /** Beneficiary data that the bank lacked and the customer has added. */
  beneficiaryDetails?: Partial<BeneficiaryDetails>
}

export const QrPaymentStatus = {
  REJECTED: 'REJECTED',
  REVIEW: 'REVIEW',
  HANDEDOFF: 'HANDEDOFF',
  COMPLETED: 'COMPLETED',
} as const
export type QrPaymentStatus = (typeof QrPaymentStatus)[keyof typeof QrPaymentStatus]

/** The bank's response to a transfer. */
export type TransferResult = {
  /** For a quick remit, a `QrPaymentStatus`. */
  status?: string
  transactionRefNo?: string
  /** The reference of a quick remit. */
  orderId?: string
  /** The reference of a donation, or of the booking between own accounts. */
  mwReferenceNo?: string
}

/** Converts an amount to `currency`, rounded as the bank books it. */
export function multiplyFloats(amount: number, rate: number, currency: string | undefined) {
  const parts = 10 ** decimalsTaken(currency)
  return Math.round(Number((amount * rate * parts).toPrecision(15))) / parts
}

/** Whether the debit depends on an exchange rate until the bank books it. Charges are in dirhams. */
export const movesWithRate = (debited: string | undefined, sent: string, charge: Amount | boolean) =>
  debited !== sent || (debited !== 'AED' && Boolean(charge))

/** "EUR 1.00 = AED 3.9999", with the stronger currency first. The bank may send the rate as text, or not know it. */
export function exchangeRateText(one: string, known: Amount, other?: string): string | undefined {
  const rate = Number(known)
  if (!(rate > 0) || !other) return undefined
  if (rate < 1) return exchangeRateText(other, 1 / rate, one)
  // Six digits would cut the fils off an ounce of gold.
  return rateText(one, Number(rate < 10_000 ? rate.toPrecision(6) : rate.toFixed(2)), other)
}

/** Truncated, not rounded, so that a displayed rate is never too high. */
const trunc6 = (rate: number) => Math.trunc(Number((rate * 1e6).toPrecision(15))) / 1e6

/** Rupee rates are written as rupees per dirham. */
export const quickRemitRate = (rate: number, srcCurrency: string, destCurrency: string) =>
  destCurrency === 'INR' || destCurrency === 'PKR'
    ? `1\u00a0${srcCurrency} = ${trunc6(rate > 1 ? rate : 1 / rate)}\u00a0${destCurrency}`
    : `1\u00a0${destCurrency} = ${trunc6(rate)}\u00a0${srcCurrency}`

/** A step of a transfer. `status` is a code for `stepText`, `from` is a bank. */
export type TrackerEntry = {
  status: string
  /** 2026-12-31 and 14:05, in the UAE. */
  date: string
  time?: string
  from?: string
  /** The intermediary banks of a SWIFT transfer. */
  gpiTrackingDetails?: TrackerEntry[]
}
