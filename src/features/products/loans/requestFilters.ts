import { bankToday, type DateInput, inDays, readDate } from '@/core/utils/dates'
import type { Translate } from '@/core/i18n/textKeys'
import './texts'

/** The status of a request. The values are also the positions of the chips. */
export const TransactionState = { ACTIVE: 0, WITHDRAWN: 1, EXPIRED: 2, BLOCKED: 3 } as const

export const getFilters = (t: Translate) => [
  { key: TransactionState.ACTIVE, status: 'ACTIVE', text: t('viewAllRequests.active') },
  { key: TransactionState.WITHDRAWN, status: 'REDEEMED', text: t('viewAllRequests.withdrawn') },
  { key: TransactionState.EXPIRED, status: 'EXPIRED', text: t('viewAllRequests.expired') },
  { key: TransactionState.BLOCKED, status: 'BLOCKED', text: t('viewAllRequests.deleted') },
]

/** The last 30 days. */
export const getFilterDates = () => ({
  startDate: inDays(-30),
  endDate: bankToday(),
})

export const getFilterEmptyMessage = (t: Translate, { text = '' }: { text?: string } = {}, hasPeriod = false) =>
  t(`viewAllRequests.${hasPeriod ? 'noneInPeriod' : 'youHaveNoSuchRequests'}`).replace('-filter-', () =>
    text.toLowerCase(),
  )

/** The entries from the beginning of the first day up to the moment `end`. */
export function getRequestsFilteredByDate<Entry extends object>(
  list: readonly Entry[],
  start: DateInput,
  end: DateInput,
  field = 'transactionDate',
): Entry[] {
  const [first, last] = [readDate(start).startOf('day').valueOf(), readDate(end).valueOf()]
  return list.filter((entry) => {
    const at = readDate((entry as Record<string, DateInput>)[field]).valueOf()
    return at >= first && at <= last
  })
}
