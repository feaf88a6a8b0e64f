import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { DatePickerSheet } from '@/core/components'
import { type DateInput, bankDay, getFormattedDate } from '@/core/utils/dates'
import { DateRangeStrip, FromTo, type RangeEnd } from '@/core/components/pickers/DateRangeStrip'

type Props = { startDate: DateInput; endDate: DateInput; updatedDates?: (start: DateInput, end: DateInput) => void }

/** Narrows a date range within its initial limits. */
export function DateRangePicker({ startDate, endDate, updatedDates = () => {} }: Props) {
  const { t } = useTranslation()
  const [bounds] = useState({ first: startDate, last: endDate })
  const [range, setRange] = useState({ start: startDate, end: endDate })
  const [edited, setEdited] = useState<RangeEnd>()
  const isStart = edited === FromTo.FROM
  const current = isStart ? range.start : range.end

  const choose = (day: Date) => {
    setEdited(undefined)
    if (bankDay(day) === bankDay(current)) return
    const next = isStart ? { ...range, start: day } : { ...range, end: day }
    setRange(next)
    updatedDates(next.start, next.end)
  }

  return (
    <>
      <DateRangeStrip
        startDate={getFormattedDate(range.start)}
        endDate={getFormattedDate(range.end)}
        changeDateRange={setEdited}
      />
      {edited !== undefined && (
        <DatePickerSheet
          title={t(isStart ? 'global.selectFromDate' : 'global.selectToDate')}
          date={current}
          minimumDate={isStart ? bounds.first : range.start}
          maximumDate={isStart ? range.end : bounds.last}
          onSelectDate={choose}
          onDismiss={() => setEdited(undefined)}
        />
      )}
    </>
  )
}
