import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'
import type { ChargeBearer, Purpose, TrackerEntry, TransferSource } from '../../shared/vocabulary'
import type { PaymentNotes } from '../paymentNotes'
import type { PaymentSchedule } from '../types'

/** A processed transfer, a scheduled one, or a standing instruction. */
export type Transaction = {
  transactionReferenceNo: string
  trxRefNo?: string
  hostTransactionReferenceNo?: string
  /** "QR" for a quick remit. */
  orderType: string
  /** `StatusTag` has texts for some of them. */
  status?: string
  beneficiaryName?: string
  /** Set if the money went to one of the customer's own accounts. */
  ownAccount?: TransferSource
  amount: number
  transactionCurrency: string
  /** In the format 31/12/2026: the day of the transfer, or the next due day. */
  transactionDateString?: string
  schedule?: PaymentSchedule
}

/** A note is missing if the customer hasn't entered it. */
export type Details = Transaction &
  Partial<PaymentNotes> & {
    txnRefNo?: string
    hostRefNum?: string
    source?: TransferSource
    beneficiaryAccount?: string
    beneficiaryBank?: string
    /** In the source's currency. Missing until money has moved. */
    exchangeRate?: number
    charges?: number
    debitAmount?: number
    purpose?: Purpose
    chargeBearer?: ChargeBearer
    tracker?: TrackerEntry[]
  }

/** The data for repeating a transfer, to a beneficiary or to the customer's own account. */
export type RecentDetails = Partial<{
  source: TransferSource
  beneficiary: Beneficiary
  ownAccount: TransferSource
  amount: number
  currency: string
  purpose: Purpose
}>
