import type { Source } from '@/core/journey/sources'
import type { Summary } from '@/core/journey/summary'
import type { RouteName } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import type { Beneficiary, CountryRules } from '@/features/beneficiaries/shared/vocabulary'
import type { ChargeBearer, Currency, Purpose, TransferSource } from '../shared/vocabulary'
import type { TransferServiceRecord } from './services'

/** One of the customer's accounts, or a beneficiary. */
export type Destination = Source & Partial<Omit<Beneficiary, 'status'>>

export type PaymentSourceSelection = {
  financialTxnNumber: string
  source: { accounts: TransferSource[]; suggestedAccount?: TransferSource }
  destination: { accounts?: TransferSource[] }
}

/** Between whom the money moves. */
export type AccountChoice = { financialTxnNumber: string; source: TransferSource; destination: Destination }

/** The chosen service, and what the account step adds to it. */
export type AccountSelection = TransferServiceRecord &
  Partial<AccountChoice> & {
    /** The list of services that the transfer was started from. */
    landing?: RouteName
    /** The number of the account that the customer was looking at: it is suggested first. */
    from?: string
    /** The account that another journey wants emptied, and that journey's screen to return to afterwards. */
    emptying?: { accountNumber: string; returnTo: RouteName }
    country?: CountryRules
    /** Whom the customer came to pay. */
    bene?: Pick<Beneficiary, 'id'>
    finalBene?: string
    list?: Currency[]
    defaultCurrency?: Currency
  }

export type TransferQuoteRequest = {
  accountNumber: string
  transactionAmount: string
  accountCurrency: string
  transactionCurrency: string
  dealNumber?: string
  transactionType: string
}

export type QuickRemitQuoteRequest = {
  benId: string
  senderAcNum: string
  sourceCcy: string
  destinationCcy: string
  transactionCcy: string
  transactionAmt: string
  transactionType: string
}

export type TransferQuote = {
  /** What will be debited, in the source's currency, with the charges that the customer has no say in. */
  accountCurrencyAmount: number
  amountWithOutCharge?: number
  /** What one unit of the currency that is bought costs in the source's. */
  exchangeRate?: number
  /** In dirhams. */
  chargeAmount?: number
  /** What is debited on top, by who bears the charges. */
  chargesByBearer?: Partial<Record<ChargeBearer, number>>
  /** What a quick remit's beneficiary gets. */
  convertedAmount?: number
  purposeCodesList?: Purpose[]
  gatewayType?: string
}

export type AmountRecord = {
  transactionCurrency: string
  transactionAmount: number
  fxDeal: string
  data: TransferQuote
}

export type PromoCode = Partial<
  Record<'code' | 'codeAr' | 'description' | 'descriptionAar' | 'termsConditions' | 'termsConditionsAr', string>
>

export const MT_STATUS = {
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  INPROGRESS: 'INPROGRESS',
  INITIATED: 'INITIATED',
} as const
export type MT_STATUS = (typeof MT_STATUS)[keyof typeof MT_STATUS]

/** The bank's answer to a transfer, or its refusal. */
export type TransferDetails = ApiFailure & {
  transactionRefNo?: string
  orderId?: string
  ticketNumber?: string
  errorDetails?: string
}

export type TransferResultParams = {
  data?: {
    status?: MT_STATUS
    details?: TransferDetails
    /** What the review showed. */
    summary?: Summary
    /** The bank has refused the order, and its review lies beneath. */
    canCorrect?: boolean
  }
  /** The list of services that the transfer was started from. */
  landing?: RouteName
  /** The screen of the journey that wanted an account emptied. */
  returnTo?: RouteName
  /** Between the customer's own accounts, where the money is there at once. */
  isOwn?: boolean
}
