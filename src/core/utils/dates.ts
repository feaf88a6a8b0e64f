import dayjs, { type Dayjs } from 'dayjs'
import arabic from 'dayjs/locale/ar'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import { currentLanguage } from '@/core/i18n/texts'

dayjs.extend(advancedFormat)
// The library's own Arabic puts noon into the morning.
const arabicDates = { ...arabic, meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م') }
dayjs.locale(arabicDates, undefined, true)

export const DateFormat = {
  /** For customers: 05/12/2026 */
  DD_MM_YYYY: 'DD/MM/YYYY',
  /** 5th Dec 2026 */
  DO_MM_YYYY: 'Do MMM YYYY',
  /** 05 December 2026 */
  DD_MMMM_YYYY: 'DD MMMM YYYY',
  /** 05/12/2026 02:30 PM */
  DD_MM_YYYY_HH_MM_A: 'DD/MM/YYYY hh:mm A',
  /** For back ends: 2026-12-05 */
  YYYY_MM_DD: 'YYYY-MM-DD',
  YYYY_MM_DD_HH_MM: 'YYYY-MM-DD HH:mm',
} as const

export type DateInput = Date | Dayjs | number | string | null | undefined

const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']
const dayAndTime = /^(\d{1,4})[-/.: ](\d\d?|[a-z]{3,9})[-/.: ](\d{1,4})(?:[t ](.+))?$/
const timeAndZone = /^(\d\d?):(\d\d)(?::(\d\d(?:\.\d+)?))? ?([ap]m)?(z|[+-]\d\d:?\d\d)?$/

/**
 * Reads a date as back ends and forms write it: a day with the year first or last, or an instant. Browsers understand
 * more texts than phones do, so neither is asked.
 */
export function readDate(date: DateInput): Dayjs {
  if (typeof date !== 'string') return dayjs(date ?? Number.NaN)
  const text = date.trim().toLowerCase()
  // Without its separators, or a month alone.
  if (/^\d{4}-?\d\d(\d\d)?$/.test(text)) return dayjs(text)
  const [, first = '', named = '', last = '', rest = '0:00'] = dayAndTime.exec(text) ?? []
  const [, hours, minutes, seconds = 0, half, zone] = timeAndZone.exec(rest) ?? []
  const [year, day] = (first.length === 4 ? [first, last] : [last, first]).map(Number) as [number, number]
  const month = (Number(named) || months.indexOf(named.slice(0, 3)) + 1) - 1
  const found = new Date(Date.UTC(year, month, day))
  // A day such as 31/02 would roll over into the next month.
  if (!hours || found.getUTCMonth() !== month || found.getUTCDate() !== day) return dayjs(Number.NaN)
  const hour = half ? (Number(hours) % 12) + (half === 'pm' ? 12 : 0) : Number(hours)
  const moment = [year, month, day, hour, Number(minutes), 0, Number(seconds) * 1000] as const
  if (!zone) return dayjs(new Date(...moment))
  const ahead = zone === 'z' ? 0 : Number(zone.slice(0, 3)) * 60 + Number(zone[0] + zone.slice(-2))
  return dayjs(Date.UTC(...moment) - ahead * 60_000)
}

/** A date as text, months in the customer's language; empty for a date that is missing or none. */
export function getFormattedDate(date: DateInput, format: string = DateFormat.DD_MM_YYYY): string {
  const read = readDate(date)
  return read.isValid() ? read.locale(currentLanguage()).format(format) : ''
}

/** A day as back ends and calendars take it: 2026-12-05. */
export const bankDay = (date: DateInput) => getFormattedDate(date, DateFormat.YYYY_MM_DD)

const UAE_OFFSET = 4 * 3_600_000

const bankClock = () => new Date(Date.now() + UAE_OFFSET)
/** The day under which the bank books what happens now. A phone further west may still show the day before. */
export const bankToday = () => bankClock().toISOString().slice(0, 10)
export const bankHour = () => bankClock().getUTCHours()

/** For a `DateField`; nothing for a date that is missing or none. */
export const toDate = (date: DateInput) => (readDate(date).isValid() ? readDate(date).toDate() : undefined)

/** The day so many days after today, or after another one. */
export const inDays = (count: number, from: DateInput = bankToday()) => bankDay(readDate(from).add(count, 'day'))

/** How often the calendar turns until that day; negative for one that is past. */
export const daysUntil = (date: DateInput) => readDate(date).startOf('day').diff(readDate(bankToday()), 'day')

export const ageOf = (birthday: DateInput) => dayjs().diff(readDate(birthday), 'year')

/** A time of day such as "14:30" as "2:30 PM". */
export function formatTimeToAmPm(time: string): string {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})/.exec(time) ?? []
  if (!hours || Number(hours) > 23) return time
  return getFormattedDate(dayjs().startOf('day').hour(Number(hours)).minute(Number(minutes)), 'h:mm A')
}

/** The same calendar day at midnight. */
export const getDateFrom00Hrs = (date: DateInput): Date => readDate(date).startOf('day').toDate()

/** The days from the second date to the first, each begun day counting whole. */
export const getDateDiffInDays = (later: DateInput, earlier: DateInput) =>
  Math.ceil(readDate(later).diff(readDate(earlier), 'day', true))

export const getDateDiffInHours = (later: DateInput, earlier: DateInput) =>
  readDate(later).diff(readDate(earlier), 'hour', true)

/** The next day that a payment which started on `start` falls due, a month or a year after the last one. */
function nextDue(start: DateInput, unit: 'month' | 'year'): Date {
  const first = readDate(start)
  const passed = Math.max(0, dayjs().startOf('day').diff(first, unit))
  // Counted from the start each time, so that the 31st comes back after a short month.
  const due = first.add(passed, unit)
  return (due.isAfter(dayjs(), 'day') ? due : first.add(passed + 1, unit)).toDate()
}
export const nextDueDateMonthly = (start: DateInput = new Date()) => nextDue(start, 'month')
export const nextDueDateYearly = (start: DateInput = new Date()) => nextDue(start, 'year')

/** Whether a day such as 05/12/2026 has begun already; a text that is no such day has not. */
export const isExpiredDate = (text: string) => {
  const day = /^\d{2}\/\d{2}\/\d{4}$/.test(text) ? readDate(text) : undefined
  return Boolean(day?.isValid() && day.isBefore(dayjs()))
}

/** The share of a term that has passed, from 0 to 1. */
export const progressCalc = (done: number, total: number) => (total > 0 ? Math.min(1, Math.max(0, done / total)) : 0)
