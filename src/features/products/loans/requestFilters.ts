import { type DateInput, getDateFrom00Hrs, readDate } from '@/core/utils/dates'

/** The entries from the beginning of the first day up to the moment `end`. */
export function getRequestsFilteredByDate<Entry extends object>(
  list: readonly Entry[],
  start: DateInput,
  end: DateInput,
  field = 'transactionDate',
): Entry[] {
  const [first, last] = [getDateFrom00Hrs(start).valueOf(), readDate(end).valueOf()]
  return list.filter((entry) => {
    const at = readDate((entry as Record<string, DateInput>)[field]).valueOf()
    return at >= first && at <= last
  })
}
