import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import type { Translate } from '@/core/i18n/textKeys'

/** The time of the previous sign-in. The bank sends it in milliseconds as text, or "0" if there was none. */
export function lastLoginOf(previousLoginDate: string, t: Translate): string {
  if (!previousLoginDate || previousLoginDate === '0') return t('dashboard.firstTimeLogin')
  const date = getFormattedDate(Number.parseInt(previousLoginDate, 10), DateFormat.DD_MM_YYYY_HH_MM_A)
  return date && `${t('dashboard.lastLogin')}${date} GMT\u00a0+0400`
}
