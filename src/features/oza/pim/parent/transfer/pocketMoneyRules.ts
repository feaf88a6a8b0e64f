import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { bankToday, type DateInput, inDays, readDate } from '@/core/utils/dates'

export const SchedulePocketMoneyAllowanceTypes = { WEEKLY: 'WEEKLY', MONTHLY: 'MONTHLY' } as const
export type SchedulePocketMoneyAllowanceTypes = keyof typeof SchedulePocketMoneyAllowanceTypes

const SchedulePocketMoneyFrequencyPayloadTypes = { WEEK: 'WEEK', MONTH: 'MONTH' } as const

export const SchedulePocketMoneyDates = { START_DATE: 'START_DATE', END_DATE: 'END_DATE' } as const
export type SchedulePocketMoneyDates = keyof typeof SchedulePocketMoneyDates

export const getFrequencyPayload = (allowance: SchedulePocketMoneyAllowanceTypes) =>
  allowance === SchedulePocketMoneyAllowanceTypes.MONTHLY
    ? SchedulePocketMoneyFrequencyPayloadTypes.MONTH
    : SchedulePocketMoneyFrequencyPayloadTypes.WEEK

/** The last day of the year that starts on the given day. */
export const yearsEnd = (day: DateInput) => inDays(-1, readDate(day).add(1, 'year'))

/** Pocket money starts tomorrow at the earliest, and runs for at least a week and at most a year. */
export function getCalendarProps(kind: SchedulePocketMoneyDates, t: Translate, startDate = '', today = bankToday()) {
  const isStart = kind === SchedulePocketMoneyDates.START_DATE
  const base = (!isStart && startDate) || today
  const text = (key: KeyIn<'codes.oza.pim.parent.schedulePocketMoney.landing.calendar'>) =>
    t(`codes.oza.pim.parent.schedulePocketMoney.landing.calendar.${key}`)
  return {
    minDate: inDays(isStart ? 1 : 7, base),
    maxDate: yearsEnd(base),
    heading: text(isStart ? 'selectStartDate' : 'selectEndDate'),
    subHeading: text(isStart ? 'transBegin' : 'transEnd'),
    buttonText: text(isStart ? 'confirmStartDate' : 'confirmEndDate'),
  }
}
export type CalendarProps = ReturnType<typeof getCalendarProps>
