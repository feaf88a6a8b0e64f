import { bankToday, type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'
import type { Translate } from '@/core/i18n/textKeys'

/** A day as a list of entries names it: "Today", "Yesterday", "Monday, 15 June"; with its year when that is another. */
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
