import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import type { Translate } from '@/core/i18n/textKeys'

/** The bank's clock is four hours ahead of universal time all year round. */
const BANK_OFFSET = 4 * 60

/** When the customer signed in before; the bank sends the instant as a text of milliseconds, or "0" for never. */
export function lastLoginOf(previousLoginDate: string, t: Translate): string {
  if (!previousLoginDate || previousLoginDate === '0') return t('dashboard.firstTimeLogin')
  const instant = new Date(Number.parseInt(previousLoginDate, 10))
  const minutesToBank = BANK_OFFSET + instant.getTimezoneOffset()
  const date = getFormattedDate(instant.getTime() + minutesToBank * 60_000, DateFormat.DD_MM_YYYY_HH_MM_A)
  return date && `${t('dashboard.lastLogin')}${date} GMT\u00a0+0400`
}
