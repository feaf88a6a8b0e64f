import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import type { Translate } from '@/core/i18n/textKeys'

/** When the customer signed in before; the bank sends the instant as a text of milliseconds, or "0" for never. */
export function lastLoginOf(previousLoginDate: string, t: Translate): string {
  if (!previousLoginDate || previousLoginDate === '0') return t('dashboard.firstTimeLogin')
  const date = getFormattedDate(Number.parseInt(previousLoginDate, 10), DateFormat.DD_MM_YYYY_HH_MM_A)
  return date && `${t('dashboard.lastLogin')}${date} GMT\u00a0+0400`
}
