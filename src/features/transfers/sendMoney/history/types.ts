import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'
import type { ChargeBearer, Purpose, TrackerEntry, TransferSource } from '../../shared/vocabulary'
import type { PaymentNotes } from '../paymentNotes'
import type { PaymentSchedule } from '../types'

/** A transfer that was made, one for later, or a standing instruction. */
export type Transaction = {
  transactionReferenceNo: string
  trxRefNo?: string
  hostTransactionReferenceNo?: string
  /** "QR" for a quick remit. */
  orderType: string
  /** The app has words for some: `StatusTag`. */
  status?: string
  beneficiaryName?: string
  /** Where the money stays with the customer. */
  ownAccount?: TransferSource
  amount: number
  transactionCurrency: string
  /** As 31/12/2026: when it was made, or is next due. */
  transactionDateString?: string
  schedule?: PaymentSchedule
}

/** Its notes are there only if they were written. */
export type Details = Transaction &
  Partial<PaymentNotes> & {
    txnRefNo?: string
    hostRefNum?: string
    source?: TransferSource
    beneficiaryAccount?: string
    beneficiaryBank?: string
    /** In the source's currency; absent while no money has moved. */
    exchangeRate?: number
    charges?: number
    debitAmount?: number
    purpose?: Purpose
    chargeBearer?: ChargeBearer
    tracker?: TrackerEntry[]
  }

/** What it takes to make a transfer again; it goes to the beneficiary, or to the customer's own account. */
export type RecentDetails = Partial<{
  source: TransferSource
  beneficiary: Beneficiary
  ownAccount: TransferSource
  amount: number
  currency: string
  purpose: Purpose
}>
