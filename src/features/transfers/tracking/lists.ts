import { cleanNumber } from '@/core/components/forms/textFormats'
import { bankDay, bankToday, type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'

/** The same day of another month; one that the month lacks rolls over into the next. */
export function getDateNoOfMonthsLater(date: DateInput, months = 6, forward = true) {
  const day = readDate(date)
  const month = day.startOf('month').add(forward ? months : -months, 'month')
  return month.add(day.date() - 1, 'day')
}

/** From so many months ago until today, as the bank takes days. */
export const lastMonths = (months: number, now: DateInput = bankToday()) => ({
  from: bankDay(getDateNoOfMonthsLater(now, months, false)),
  to: bankDay(now),
})

/** An amount as somebody types it into a search: "3,057", in whichever digits. */
export const typedNumber = (text: string) => cleanNumber(text).replace(/[,٬]/g, '')

/** The entries that hold the term as plain text, those that do in the first field first; without a term, all. */
export function searchArray<Entry extends object>(list: readonly Entry[], term: string, keys: (keyof Entry)[]) {
  const wanted = term.trim().toLowerCase()
  if (!wanted) return list
  const number = typedNumber(wanted)
  const holds = (value: unknown) =>
    typeof value === 'number'
      ? Boolean(number) && [String(value), value.toFixed(2)].some((text) => text.includes(number))
      : String(value ?? '')
          .toLowerCase()
          .includes(wanted)
  return [...new Set(keys.flatMap((key) => list.filter((entry) => holds(entry[key]))))]
}

type Month<Entry> = { title: string; data: Entry[] }

/** `status` is a code for `stepText`, `originator` the bank that reports it. */
export type TrackerEvent = { status?: string; originator?: string; time?: string; lastUpdateTime?: string }
export const timeOfEvent = ({ time, lastUpdateTime }: TrackerEvent) => time ?? lastUpdateTime

type Events = (TrackerEvent | Month<TrackerEvent>)[]
export type Tracked = { tracker?: Events; paymentEvents?: Events; paymentEventDetails?: Events }

/** The steps of a transfer. The bank has three names for them, and may have put them into months already. */
export const eventsIn = ({ tracker, paymentEvents, paymentEventDetails }: Tracked): TrackerEvent[] =>
  [tracker, paymentEvents, paymentEventDetails]
    .find((events) => events?.length)
    ?.flatMap((one) => ('data' in one ? one.data : [one])) ?? []

/** A section for each month, in the order in which they first come. */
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
