import dayjs, { type ManipulateType } from 'dayjs'
import arabic from 'dayjs/locale/ar'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import utc from 'dayjs/plugin/utc'
import { currentLanguage } from '@/core/i18n/texts'

dayjs.extend(utc)
dayjs.extend(advancedFormat)
// The library's own Arabic locale treats noon as morning.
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

/**
 * A date and time in the bank's time zone, whatever the phone's own. It is only comparable with others of this type:
 * `readDate` converts an instant to it, `toDate` converts it back.
 */
export type BankTime = {
  add: (count: number, unit: ManipulateType) => BankTime
  subtract: (count: number, unit: ManipulateType) => BankTime
  startOf: (unit: ManipulateType) => BankTime
  endOf: (unit: ManipulateType) => BankTime
  diff: (earlier: BankTime, unit?: ManipulateType, float?: boolean) => number
  isBefore: (other: BankTime, unit?: ManipulateType) => boolean
  isAfter: (other: BankTime, unit?: ManipulateType) => boolean
  isSame: (other: BankTime, unit: ManipulateType) => boolean
  isValid: () => boolean
  locale: (language: string) => BankTime
  format: (pattern: string) => string
  year: () => number
  month: () => number
  date: { (): number; (day: number): BankTime }
  day: () => number
  valueOf: () => number
}

export type DateInput = Date | BankTime | number | string | null | undefined

/** The UAE is four hours ahead of UTC all year round. */
const UAE_OFFSET = 4 * 3_600_000
const written = (time: number | string) => dayjs.utc(time) as unknown as BankTime
const atBank = (moment: number) => written(moment + UAE_OFFSET)

const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']
const dayAndTime = /^(\d{1,4})[-/.: ](\d\d?|[a-z]{3,9})[-/.: ](\d{1,4})(?:[t ](.+))?$/
const timeAndZone = /^(\d\d?):(\d\d)(?::(\d\d(?:\.\d+)?))? ?([ap]m)?(z|[+-]\d\d:?\d\d)?$/

/**
 * Parses a date as back ends and forms write it: a day with the year first or last, or an instant. `Date.parse` isn't
 * used, because browsers accept more formats than phones do.
 */
export function readDate(date: DateInput): BankTime {
  if (date instanceof Date || typeof date === 'number') return atBank(Number(date))
  // The bank may send an empty record or `false` for a missing date.
  if (typeof date !== 'string') return date?.isValid ? date : atBank(Number.NaN)
  const text = date.trim().toLowerCase()
  // An instant in milliseconds that the back end sent as a text.
  if (/^\d{13}$/.test(text)) return atBank(Number(text))
  // A date without separators, or only a month.
  if (/^\d{4}-?\d\d(\d\d)?$/.test(text)) return written(text)
  const [, first = '', named = '', last = '', rest = '0:00'] = dayAndTime.exec(text) ?? []
  const [, hours, minutes, seconds = 0, half, zone] = timeAndZone.exec(rest) ?? []
  const [year, day] = (first.length === 4 ? [first, last] : [last, first]).map(Number) as [number, number]
  const month = (Number(named) || months.indexOf(named.slice(0, 3)) + 1) - 1
  const found = new Date(Date.UTC(year, month, day))
  // A day such as 31/02 would roll over into the next month.
  if (!hours || found.getUTCMonth() !== month || found.getUTCDate() !== day) return atBank(Number.NaN)
  const hour = half ? (Number(hours) % 12) + (half === 'pm' ? 12 : 0) : Number(hours)
  const time = Date.UTC(year, month, day, hour, Number(minutes), 0, Number(seconds) * 1000)
  if (!zone) return written(time)
  const ahead = zone === 'z' ? 0 : Number(zone.slice(0, 3)) * 60 + Number(zone[0] + zone.slice(-2))
  return atBank(time - ahead * 60_000)
}

/** A formatted date, with months in the customer's language. Empty for a missing or invalid date. */
export function getFormattedDate(date: DateInput, format: string = DateFormat.DD_MM_YYYY): string {
  const read = readDate(date)
  return read.isValid() ? read.locale(currentLanguage()).format(format) : ''
}

/** A day for use in a sentence, such as "5th Dec 2026". It has no line breaks. */
export const dayInWords = (date: DateInput, format: string = DateFormat.DO_MM_YYYY) =>
  getFormattedDate(date, format).replaceAll(' ', '\u00a0')

/** A day in the format of back ends and calendars: 2026-12-05. */
export const bankDay = (date: DateInput) => getFormattedDate(date, DateFormat.YYYY_MM_DD)

const momentOf = (time: BankTime) => new Date(time.valueOf() - UAE_OFFSET)

/** How far the phone's clock is behind the bank's, in milliseconds. Less than a minute doesn't count. */
let behind = 0
/** Called with the `Date` header of the bank's responses: Sat, 05 Dec 2026 10:30:00 GMT. */
export function noteBankTime(header: unknown) {
  const difference = momentOf(readDate(`${String(header).slice(5, 25)}Z`)).getTime() - Date.now()
  if (!Number.isNaN(difference)) behind = Math.abs(difference) > 60_000 ? difference : 0
}

/** The bank's time now, or at another time of the phone's clock. */
export const bankNow = (phoneTime = Date.now()) => readDate(phoneTime + behind)
/** The current day at the bank, which counts for bookings. A phone further west may still show the day before. */
export const bankToday = () => bankNow().format(DateFormat.YYYY_MM_DD)
export const bankHour = () => Number(bankNow().format('H'))
/** Whether the phone's time zone differs from the bank's. */
export const isPhoneAbroad = () => new Date().getTimezoneOffset() * -60_000 !== UAE_OFFSET

/** For a `DateField`. Undefined for a missing or invalid date. */
export const toDate = (date: DateInput) => (readDate(date).isValid() ? momentOf(readDate(date)) : undefined)

/** The day `count` days after today, or after `from`. */
export const inDays = (count: number, from: DateInput = bankToday()) => bankDay(readDate(from).add(count, 'day'))

/** The number of calendar days until that day; negative if it is past. */
export const daysUntil = (date: DateInput, today: DateInput = bankToday()) =>
  readDate(date).startOf('day').diff(readDate(today), 'day')

/** `NaN` for a missing birthday, like the days until a missing date. */
export const ageOf = (birthday: DateInput) =>
  readDate(birthday).isValid() ? readDate(bankToday()).diff(readDate(birthday), 'year') : Number.NaN

/** Formats a time such as "14:30" as "2:30 PM". */
export function formatTimeToAmPm(time: string): string {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})/.exec(time) ?? []
  if (!hours || Number(hours) > 23) return time
  return getFormattedDate(`${bankToday()} ${hours}:${minutes}`, 'h:mm A')
}

/** The start of the same day. */
export const getDateFrom00Hrs = (date: DateInput): Date => momentOf(readDate(date).startOf('day'))

/** The number of days between two dates, rounded up. */
export const getDateDiffInDays = (later: DateInput, earlier: DateInput) =>
  Math.ceil(readDate(later).diff(readDate(earlier), 'day', true))

export const getDateDiffInHours = (later: DateInput, earlier: DateInput) =>
  readDate(later).diff(readDate(earlier), 'hour', true)

/** The next due date of a monthly or yearly payment that began on `start`. */
function nextDue(start: DateInput, unit: 'month' | 'year'): string {
  const [first, today] = [readDate(start), readDate(bankToday())]
  const passed = Math.max(0, today.diff(first, unit))
  // Always counted from the start, so that the 31st returns after a short month.
  const due = first.add(passed, unit)
  return bankDay(due.isAfter(today, 'day') ? due : first.add(passed + 1, unit))
}
export const nextDueDateMonthly = (start: DateInput = bankToday()) => nextDue(start, 'month')
export const nextDueDateYearly = (start: DateInput = bankToday()) => nextDue(start, 'year')

/** Whether a date such as 05/12/2026 is today or past. False for a text in any other format. */
export const isExpiredDate = (text: string) => /^\d{2}\/\d{2}\/\d{4}$/.test(text) && daysUntil(text) <= 0

/** The share of a term that has passed, from 0 to 1. */
export const progressCalc = (done: number, total: number) => (total > 0 ? Math.min(1, Math.max(0, done / total)) : 0)
