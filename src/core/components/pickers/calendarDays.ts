import { type DateInput, readDate } from '@/core/utils/dates'

/**
 * A calendar day as noon in UTC: whoever reads it, in the customer's time or in UTC, finds the same day.
 */
export function atNoon(date: DateInput): Date {
  const day = readDate(date)
  return new Date(Date.UTC(day.year(), day.month(), day.date(), 12))
}

export type Range = { minimumDate?: Date; maximumDate?: Date }

export const rangeAtNoon = ({ minimumDate, maximumDate }: Range): Range => ({
  minimumDate: minimumDate && atNoon(minimumDate),
  maximumDate: maximumDate && atNoon(maximumDate),
})

/** The day itself, or the nearest one that may be chosen. */
export function withinRange(day: Date, { minimumDate, maximumDate }: Range): Date {
  if (minimumDate && day < minimumDate) return minimumDate
  if (maximumDate && day > maximumDate) return maximumDate
  return day
}

export const addDays = (day: Date, count: number) => new Date(day.getTime() + count * 86_400_000)

/** The same day in another month, or that month's last day. */
export function addMonths(day: Date, count: number): Date {
  const month = new Date(Date.UTC(day.getUTCFullYear(), day.getUTCMonth() + count, 1, 12))
  const last = new Date(Date.UTC(month.getUTCFullYear(), month.getUTCMonth() + 1, 0, 12)).getUTCDate()
  month.setUTCDate(Math.min(day.getUTCDate(), last))
  return month
}

/** The weeks of a day's month, from Monday, with nothing where the month has no day. */
export function weeksOf(day: Date): (Date | null)[][] {
  const first = new Date(Date.UTC(day.getUTCFullYear(), day.getUTCMonth(), 1, 12))
  const monday = addDays(first, -((first.getUTCDay() + 6) % 7))
  const weeks: (Date | null)[][] = []
  for (let start = monday; start < addMonths(first, 1); start = addDays(start, 7)) {
    const week = Array.from({ length: 7 }, (_, at) => addDays(start, at))
    weeks.push(week.map((date) => (date.getUTCMonth() === first.getUTCMonth() ? date : null)))
  }
  return weeks
}
