import { readDate } from '@/core/utils/dates'
import type { Translate } from '@/core/utils/errorTexts'

/** How a request stands; the values are also the places of the chips. */
export const TransactionState = { ACTIVE: 0, WITHDRAWN: 1, EXPIRED: 2, BLOCKED: 3 } as const

export const getFilters = (t: Translate) => [
  { key: TransactionState.ACTIVE, status: 'ACTIVE', text: t('viewAllRequests.active') },
  { key: TransactionState.WITHDRAWN, status: 'REDEEMED', text: t('viewAllRequests.withdrawn') },
  { key: TransactionState.EXPIRED, status: 'EXPIRED', text: t('viewAllRequests.expired') },
  { key: TransactionState.BLOCKED, status: 'BLOCKED', text: t('viewAllRequests.deleted') },
]

/** The last 30 days. */
export const getFilterDates = () => ({
  startDate: readDate(new Date()).subtract(30, 'day').toDate(),
  endDate: new Date(),
})

export const getFilterEmptyMessage = (t: Translate, { text = '' }: { text?: string } = {}) =>
  t('viewAllRequests.youHaveNoSuchRequests').replace('-filter-', () => text.toLowerCase())
