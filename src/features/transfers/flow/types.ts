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

/** The source and the destination. */
export type AccountChoice = { financialTxnNumber: string; source: TransferSource; destination: Destination }

/** The chosen service, with the choices of the account step. */
export type AccountSelection = TransferServiceRecord &
  Partial<AccountChoice> & {
    /** The list of services that the transfer was started from. */
    landing?: RouteName
    /** The account whose page the customer came from. It is preselected. */
    from?: string
    /** The account to empty for another journey, and the screen of that journey to return to. */
    emptying?: { accountNumber: string; returnTo: RouteName }
    country?: CountryRules
    /** The beneficiary that the customer came to pay. */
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
  /** The debit in the source's currency, including the charges that don't depend on `chargeBearer`. */
  accountCurrencyAmount: number
  amountWithOutCharge?: number
  /** The price of one of the two currencies in the other. The bank hasn't specified which. */
  exchangeRate?: number
  /** In dirhams. */
  chargeAmount?: number
  /** Additional debit by charge bearer. */
  chargesByBearer?: Partial<Record<ChargeBearer, number>>
  /** What the beneficiary of a quick remit receives. */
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

/** The bank's response to a transfer, or its refusal. */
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
    /** The summary from the review. */
    summary?: Summary
    /** The bank has refused the order, and this page covers the review. */
    canCorrect?: boolean
  }
  /** The list of services that the transfer was started from. */
  landing?: RouteName
  /** The screen to return to after an account was emptied for another journey. */
  returnTo?: RouteName
  /** Between the customer's own accounts, where the money arrives immediately. */
  isOwn?: boolean
}
