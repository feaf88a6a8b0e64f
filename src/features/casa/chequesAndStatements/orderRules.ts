import { bankDay, bankToday, type DateInput, readDate } from '@/core/utils/dates'

/** The number of leaves in a cheque book: fewer for an account younger than six months. */
export const leavesOf = (creationDate: DateInput, today: DateInput = bankToday()) =>
  readDate(creationDate).isValid() && readDate(today).diff(readDate(creationDate), 'month') < 6 ? 10 : 25

/** Each period in months. */
export const StatementPeriod = { ONEMONTH: 1, THREEMONTHS: 3, SIXMONTHS: 6, ONEYEAR: 12 }
export type StatementPeriod = keyof typeof StatementPeriod

export function getStatementDateRange(period: StatementPeriod, today: DateInput = bankToday()) {
  const monthsAgo = (months: number) => bankDay(readDate(today).subtract(months, 'month'))
  return { fromDateValue: monthsAgo(StatementPeriod[period]), toDateValue: monthsAgo(0) }
}
