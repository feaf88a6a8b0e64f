import type { Translate } from '@/core/i18n/textKeys'
import { ComingPeriodCalendar, DayCalendar } from '@/core/journey/calendars'
import '@/core/journey/texts'
import type { ReviewRows } from '@/core/journey/summary'
import { useToday } from '@/core/state/useToday'
import { bankDay, bankToday, getFormattedDate, readDate } from '@/core/utils/dates'
import { frequencyText, SI_FREQUENCY } from '../../shared/choices'
import { PAY_LATER } from '../../shared/vocabulary'
import { hasDays } from '../hasDays'
import type { PaymentSchedule } from '../types'

const addOneToDate = (today: string, unit: 'd' | 'M' | 'y') => bankDay(readDate(today).add(1, unit))

type Props = { schedule: PaymentSchedule; onChange: (schedule: PaymentSchedule) => void }

/** The day of a scheduled transfer, within a month, or the period of a standing instruction, within a year. */
export function PlSiCalanders({ schedule, onChange }: Props) {
  const today = useToday()
  const min = addOneToDate(today, 'd')
  return schedule.type === PAY_LATER ? (
    <DayCalendar
      min={min}
      max={addOneToDate(today, 'M')}
      value={schedule.transferDate}
      onChange={(transferDate) => onChange({ ...schedule, transferDate })}
    />
  ) : (
    <ComingPeriodCalendar
      min={min}
      max={addOneToDate(today, 'y')}
      value={{ from: schedule.startDate, to: schedule.endDate }}
      onChange={({ from, to }) => onChange({ ...schedule, startDate: from, endDate: to })}
    />
  )
}

/** The period of a standing instruction, or the prompt for the next day to choose. */
export const periodText = (schedule: PaymentSchedule, t: Translate) =>
  hasDays(schedule)
    ? t('journey.period.fromTo', {
        from: getFormattedDate(schedule.startDate),
        to: getFormattedDate(schedule.endDate),
      })
    : t((schedule.startDate ?? '') > bankToday() ? 'global.selectToDate' : 'global.selectFromDate')

export const frequencyOptions = (t: Translate) =>
  SI_FREQUENCY.map((value) => ({ value, label: frequencyText(value, t) ?? value }))

export const scheduleRows = (schedule: Partial<PaymentSchedule>, t: Translate): ReviewRows => [
  { label: t('sendMoney.selectedPayLaterDate'), value: getFormattedDate(schedule.transferDate) },
  { label: t('sendMoney.moneyTransferDashboard.freqOfTxn'), value: frequencyText(schedule.frequency, t) },
  { label: t('sendMoney.startsOn'), value: getFormattedDate(schedule.startDate) },
  { label: t('sendMoney.endsOn'), value: getFormattedDate(schedule.endDate) },
]
