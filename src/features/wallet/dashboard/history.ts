import type { HistorySection, WalletTransaction } from '../sdk/types'

export const dayOf = ({ date = '' }: HistorySection) => date.split(' ')[0] ?? ''

/** One section a day, in the order in which the days first occur. */
export function getCombinedTransactionsData(sections: readonly HistorySection[]) {
  const days = new Map<string, HistorySection>()
  for (const section of sections) {
    const earlier = days.get(dayOf(section))
    days.set(dayOf(section), earlier ? { ...earlier, data: [...earlier.data, ...section.data] } : section)
  }
  return [...days.values()]
}

export const cameIn = ({ type }: WalletTransaction) => type === 'ADDED' || type === 'RECEIVED' || type === 'REFUNDED'
