/** What the bank is told about a transfer and answers, whichever journey has prepared it. */
import type { Source } from '@/core/journey/sources'
import { type Amount, decimalsOf, rateText } from '@/core/utils/amounts'
import type { BeneficiaryDetails } from '@/features/beneficiaries/shared/vocabulary'

/** Who pays what the banks charge. */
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

/** The bank takes no more, whatever the currency. */
export const AMOUNT_DECIMALS = 2
export const decimalsTaken = (currency?: string) => Math.min(AMOUNT_DECIMALS, decimalsOf(currency))

export type Currency = {
  code: string
  description?: string
  quickRemitEnabled?: boolean
  swiftTransferEnabled?: boolean
}

export type TransferSource = Source & { currency: string; encryptedCardNumber?: string }

/** What the customer can pay from, their own accounts to pay to, and the number for one transfer. */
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

/** The bank refuses with this code what it does only with a one-time password. */
export const OTP_REQUIRED_ERROR_CODE = 'TN-2FA-REQUIRED'

/** The exchange rate that was shown, or that belongs to a deal, can't be had for this order. */
export const RATE_DOES_NOT_HOLD = 'TN-4200'

/** The beneficiary's bank can't be reached on this way. */
export const NOT_REACHED = 'TN-4004'

/** It travels whole. Not every list of the bank's has codes. */
export type Purpose = { purposeCode?: string; purposeDesc?: string }

/** The body of every transfer, a quick remit too. */
export type TransferRequest = Purpose & {
  /** A `TransferType`; a quick remit is told by where it is sent to. */
  serviceType?: string
  /** Came with the accounts to pay from, and serves one transfer. */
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
  /** Now, when left out. Days are written as 2026-12-31. */
  orderType?: OrderType
  startDate?: string
  endDate?: string
  frequency?: Frequency
  /** What the bank lacked about the beneficiary and the customer has added. */
  beneficiaryDetails?: Partial<BeneficiaryDetails>
}

export const QrPaymentStatus = {
  REJECTED: 'REJECTED',
  REVIEW: 'REVIEW',
  HANDEDOFF: 'HANDEDOFF',
  COMPLETED: 'COMPLETED',
} as const
export type QrPaymentStatus = (typeof QrPaymentStatus)[keyof typeof QrPaymentStatus]

/** The bank's answer to a transfer. */
export type TransferResult = {
  /** Of a quick remit a `QrPaymentStatus`. */
  status?: string
  transactionRefNo?: string
  /** The reference of a quick remit. */
  orderId?: string
  /** The reference of a donation, or of the booking between own accounts. */
  mwReferenceNo?: string
}

/** What an amount comes to in `currency` at a rate, to the fils or the yen, as the bank books it. */
export function multiplyFloats(amount: number, rate: number, currency: string | undefined) {
  const parts = 10 ** decimalsTaken(currency)
  return Math.round(Number((amount * rate * parts).toPrecision(15))) / parts
}

/** Whether what a transfer takes moves with an exchange rate until the bank books it. Its charges are in dirhams. */
export const movesWithRate = (debited: string | undefined, sent: string, charge: Amount) =>
  debited !== sent || (debited !== 'AED' && Boolean(charge))

/** "EUR 1.00 = AED 3.9999", with the stronger currency first. */
export const exchangeRateText = (one: string, rate: number, other: string): string =>
  rate < 1 ? exchangeRateText(other, 1 / rate, one) : rateText(one, Number(rate.toPrecision(6)), other)

/** Cut, not rounded: a rate must not promise more than there is. */
const trunc6 = (rate: number) => Math.trunc(Number((rate * 1e6).toPrecision(15))) / 1e6

/** Rupees are known by how many of them a dirham buys. */
export const quickRemitRate = (rate: number, srcCurrency: string, destCurrency: string) =>
  destCurrency === 'INR' || destCurrency === 'PKR'
    ? `1\u00a0${srcCurrency} = ${trunc6(rate > 1 ? rate : 1 / rate)}\u00a0${destCurrency}`
    : `1\u00a0${destCurrency} = ${trunc6(rate)}\u00a0${srcCurrency}`

/** How far a transfer has come. `status` is a code, for `stepText`; `from` is a bank. */
export type TrackerEntry = {
  status: string
  /** 2026-12-31 and 14:05, in the UAE. */
  date: string
  time: string
  from?: string
  /** The banks on the way of a SWIFT transfer. */
  gpiTrackingDetails?: TrackerEntry[]
}
