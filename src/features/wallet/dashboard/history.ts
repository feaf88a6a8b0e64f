import type { HistorySection, WalletTransaction } from '../sdk/types'

export const dayOf = ({ date = '' }: HistorySection) => date.split(' ')[0] ?? ''

/** Merges the sections by day, in the order of each day's first occurrence. */
export function getCombinedTransactionsData(sections: readonly HistorySection[]) {
  const days = new Map<string, HistorySection>()
  for (const section of sections) {
    const earlier = days.get(dayOf(section))
    days.set(dayOf(section), earlier ? { ...earlier, data: [...earlier.data, ...section.data] } : section)
  }
  return [...days.values()]
}

export const cameIn = ({ type }: WalletTransaction) => type === 'ADDED' || type === 'RECEIVED' || type === 'REFUNDED'
