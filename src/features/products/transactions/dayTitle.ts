import { bankToday, type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'
import type { Translate } from '@/core/i18n/textKeys'

/**
 * The heading of a day in a list: "Today", "Yesterday", "Monday, 15 June"; with the year unless it is the current one.
 */
export function dayTitle(t: Translate, day: DateInput, now: DateInput = bankToday()): string {
  const date = readDate(day)
  const today = readDate(now)
  if (date.isSame(today, 'day')) return t('products.transactions.today')
  if (date.isSame(today.subtract(1, 'day'), 'day')) return t('products.transactions.yesterday')
  const format = date.isSame(today, 'year')
    ? 'products.transactions.dayFormat'
    : 'products.transactions.dayFormatWithYear'
  return getFormattedDate(date, t(format))
}
