import { ActionKeys } from '@/core/session/actionKeys'
import { isRestricted } from '@/core/session/entitlements'
import { bankNow, readDate } from '@/core/utils/dates'

/** How many days after the birthday its icon is still shown. */
const DAYS_SHOWN = 3

/** The last birthday, which may be today, at midnight. */
export function getNextBirthdayDate(dateOfBirth: string, now = bankNow()) {
  const born = readDate(dateOfBirth).startOf('day')
  return born.add(now.diff(born, 'year'), 'year')
}

/** Whole days since the latest birthday: 0 on the day itself; NaN for an unreadable date. */
export function getDaysAfterBday(dateOfBirth: string, now = bankNow()): number {
  return now.diff(getNextBirthdayDate(dateOfBirth, now), 'day')
}

export function showBdayAppIcon(dateOfBirth: string, restrictedActions?: readonly string[]): boolean {
  if (isRestricted([ActionKeys.BIRTHDAY_PROGRAM_APPICON_VIEW], restrictedActions)) return false
  const days = getDaysAfterBday(dateOfBirth)
  return days >= 0 && days <= DAYS_SHOWN
}
