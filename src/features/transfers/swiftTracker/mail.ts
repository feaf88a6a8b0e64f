import type { GpiTransaction } from './state'

/** A link that opens the mail app with a transfer's summary. It is in English, because it is for banks abroad. */
export function mailLinkOf({ transactionRefNo, debitAccount, debitAmount }: GpiTransaction, status?: string) {
  const body = [
    `Transaction Ref No:${transactionRefNo ?? '-'}`,
    `Debit Account: ${debitAccount ?? '-'}`,
    `Fund Transfer Amount:${debitAmount ?? '-'}`,
    `Status: ${status ?? '-'}`,
  ].join(',\n ')
  return `mailto:?subject=${encodeURIComponent('Transfer Tracker')}&body=${encodeURIComponent(body)}`
}
