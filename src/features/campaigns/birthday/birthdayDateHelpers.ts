import { bankNow } from '@/core/utils/dates'
import { getDaysAfterBday, getNextBirthdayDate } from '@/themes/birthday'

export const isBdayDateToday = (dateOfBirth: string, now = bankNow()) => getDaysAfterBday(dateOfBirth, now) === 0

/** Whether this year's birthday is at most three whole days away, before or after, also across the new year. */
export function showBdayProgram(dateOfBirth: string, now = bankNow()) {
  const latest = getNextBirthdayDate(dateOfBirth, now)
  const thisYears = latest.year() < now.year() ? latest.add(1, 'year') : latest
  const days = Math.abs(now.diff(thisYears, 'day'))
  return days <= 3 || (days >= 362 && days <= 365)
}
