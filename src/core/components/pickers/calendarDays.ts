import { bankDay, type DateInput } from '@/core/utils/dates'

/** A calendar day as noon in UTC, which the phone's own pickers expect. At the bank it is the same day. */
export const atNoon = (date: DateInput) => new Date(`${bankDay(date)}T12:00Z`)

/** The same day as noon in the phone's time zone, for a dialog that supports no other zone, and back. */
export const inPhonesZone = (day: Date) => new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate(), 12)
export const fromPhonesZone = (day: Date) => new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12))

export type Range = { minimumDate?: Date; maximumDate?: Date }

export type Bounds = { [End in keyof Range]: DateInput }

/** The phone's pickers throw for an invalid bound, and for a maximum before the minimum. */
export function rangeAtNoon({ minimumDate, maximumDate }: Bounds): Range {
  const [first, last] = [bankDay(minimumDate), bankDay(maximumDate)]
  return {
    minimumDate: first ? atNoon(first) : undefined,
    maximumDate: last ? atNoon(last < first ? first : last) : undefined,
  }
}

/** The day itself, or the nearest one within the range. */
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

/** The weeks of a day's month, starting on Monday. Days outside the month are null. */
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
