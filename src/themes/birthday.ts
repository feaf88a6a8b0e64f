import { ActionKeys } from '@/core/session/actionKeys'
import { isRestricted } from '@/core/session/entitlements'
import { readDate } from '@/core/utils/dates'

/** The birthday icon stays for so many days after the birthday. */
const DAYS_SHOWN = 3

/** Whole days since the latest birthday: 0 on the day itself; NaN for an unreadable date. */
export function getDaysAfterBday(dateOfBirth: string, now = readDate(new Date())): number {
  const born = readDate(dateOfBirth).startOf('day')
  return now.diff(born.add(now.diff(born, 'year'), 'year'), 'day')
}

export function showBdayAppIcon(dateOfBirth: string, restrictedActions?: readonly string[]): boolean {
  if (isRestricted([ActionKeys.BIRTHDAY_PROGRAM_APPICON_VIEW], restrictedActions)) return false
  const days = getDaysAfterBday(dateOfBirth)
  return days >= 0 && days <= DAYS_SHOWN
}
