import { finderOf, withPlainAmount } from '@/core/lists/search'
import { bankDay, bankToday, type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'

/** The same day of another month. If the month is too short, it rolls over into the next. */
export function getDateNoOfMonthsLater(date: DateInput, months = 6, forward = true) {
  const day = readDate(date)
  const month = day.startOf('month').add(forward ? months : -months, 'month')
  return month.add(day.date() - 1, 'day')
}

/** The period from a number of months ago until today, in the bank's format. */
export const lastMonths = (months: number, now: DateInput = bankToday()) => ({
  from: bankDay(getDateNoOfMonthsLater(now, months, false)),
  to: bankDay(now),
})

/** The entries that contain the term. Matches in the first field come first. Without a term, all entries. */
export function searchArray<Entry extends object>(list: readonly Entry[], term: string, keys: (keyof Entry)[]) {
  if (!term.trim()) return list
  const number = withPlainAmount(term)
  const isFound = finderOf(term)
  const holds = (value: unknown) =>
    typeof value === 'number'
      ? [String(value), value.toFixed(2)].some((text) => text.includes(number))
      : isFound(String(value ?? ''))
  return [...new Set(keys.flatMap((key) => list.filter((entry) => holds(entry[key]))))]
}

type Month<Entry> = { title: string; data: Entry[] }

/** `status` is a code for `stepText`, `originator` the bank that reports it. */
export type TrackerEvent = { status?: string; originator?: string; time?: string; lastUpdateTime?: string }
export const timeOfEvent = ({ time, lastUpdateTime }: TrackerEvent) => time ?? lastUpdateTime

type Events = (TrackerEvent | Month<TrackerEvent>)[]
export type Tracked = { tracker?: Events; paymentEvents?: Events; paymentEventDetails?: Events }

/** The steps of a transfer. The bank uses three different fields for them, and may have grouped them by month. */
export const eventsIn = ({ tracker, paymentEvents, paymentEventDetails }: Tracked): TrackerEvent[] =>
  [tracker, paymentEvents, paymentEventDetails]
    .find((events) => events?.length)
    ?.flatMap((one) => ('data' in one ? one.data : [one])) ?? []

/** Groups entries by month, in order of appearance. */
export function getTrackerData<Entry>(
  entries: Entry[] | undefined,
  timeOf: (entry: Entry) => DateInput,
): Month<Entry>[] {
  const months = new Map<string, Entry[]>()
  for (const entry of entries ?? []) {
    const title = getFormattedDate(timeOf(entry), 'MMM YYYY')
    months.set(title, [...(months.get(title) ?? []), entry])
  }
  return [...months].map(([title, data]) => ({ title, data }))
}
