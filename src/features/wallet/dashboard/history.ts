import type { HistorySection, WalletTransaction } from '../sdk/types'

export const dayOf = ({ date = '' }: HistorySection) => date.split(' ')[0] ?? ''

/**
 * Merges the sections by day, in the order of each day's first occurrence. A new transaction shifts the later pages, so
 * repeated ones are removed.
 */
export function getCombinedTransactionsData(sections: readonly HistorySection[]) {
  const days = new Map<string, HistorySection>()
  for (const section of sections) {
    const earlier = days.get(dayOf(section))
    const isNew = ({ transactionId }: WalletTransaction) =>
      !transactionId || !earlier?.data.some((one) => one.transactionId === transactionId)
    days.set(dayOf(section), earlier ? { ...earlier, data: [...earlier.data, ...section.data.filter(isNew)] } : section)
  }
  return [...days.values()]
}

export const cameIn = ({ type }: WalletTransaction) => type === 'ADDED' || type === 'RECEIVED' || type === 'REFUNDED'
