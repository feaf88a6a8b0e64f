import { aed, type Amount } from '@/core/utils/amounts'
import { bankNow, bankToday, DateFormat, type DateInput, readDate, toDate } from '@/core/utils/dates'
import { ConstantNumericValues, THIRTY } from './constants'

export const inDirhams = aed

/** A sum insured, without fils. '' if unknown. */
export const numberFormat = (amount: Amount) =>
  (amount ?? '') === '' ? '' : inDirhams(Math.round(Number(amount))).replace('.00', '')

export function firstLastNameSeparator(fullName: string) {
  const [firstName = '', ...rest] = fullName.trim().split(/\s+/)
  return { firstName, lastName: rest.join(' ') || undefined }
}

export const formatMobileNum = (mobile: string) => `+971${mobile.slice(-9)}`
export const formatEID = (number?: string) => number?.replaceAll('-', '')

/** Formats a date for the insurer. A missing date stays undefined. */
export const oicFormatDate = (date: DateInput) => (date ? readDate(date).format(DateFormat.DD_MM_YYYY) : undefined)
export const isDateExpired = (date: DateInput) => readDate(date).isBefore(readDate(bankToday()), 'day')

/** The last day of a motor policy, which runs for thirteen months. */
export const formatDisclaimerDate = (start: DateInput) => readDate(start).add(13, 'month').subtract(1, 'day')
export const formatPolicyEndDate = (start: DateInput) =>
  readDate(start).add(ConstantNumericValues.POLICY_VALIDITY_BY_DAYS, 'day')

/** The latest and the earliest date of birth for an age range. */
export function getAgeLimitDates(minAge: number, maxAge: number, now: DateInput = bankNow()) {
  return {
    minAgeDate: Number(toDate(readDate(now).subtract(minAge, 'year'))),
    maxAgeDate: Number(toDate(readDate(now).subtract(maxAge, 'year').add(1, 'day'))),
  }
}

export const daysLeftOn = (createdDate: DateInput, today: string) =>
  readDate(createdDate).add(THIRTY, 'day').diff(readDate(today).startOf('day'), 'day')
