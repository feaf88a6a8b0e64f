import { searchItems } from '@/core/lists/search'
import type { TrackerEntry } from '../../vocabulary'
import { getValidText } from '../beneficiary/detailRows'
import type { Transaction } from './types'

/** Texts are found by any part, an amount only as a whole. */
export function queryInTransactionDetails(transaction: Transaction, query: string) {
  const { transactionDateString, transactionReferenceNo, beneficiaryName, transactionCurrency, amount } = transaction
  const texts = [transactionDateString, transactionReferenceNo, beneficiaryName, transactionCurrency]
  return (
    searchItems(texts, query, (text) => [getValidText(text)]).length > 0 || Number(query.replaceAll(',', '')) === amount
  )
}

export type Step = TrackerEntry & { subStep?: boolean }

/** Each entry of a tracker, followed by the banks on its way. */
export const stepsOf = (tracker: TrackerEntry[] = []): Step[] =>
  tracker.flatMap((entry) => [entry, ...(entry.gpiTrackingDetails ?? []).map((sub) => ({ ...sub, subStep: true }))])
