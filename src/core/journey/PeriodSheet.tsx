import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { DateRangeStrip, FromTo, type RangeEnd } from '@/core/components/pickers/DateRangeStrip'
import { Sheet } from '@/core/components/sheets/Sheet'
import { getFormattedDate } from '@/core/utils/dates'
import { type DayLimits, type Period, PeriodCalendar } from './calendars'
import './texts'

type Props = DayLimits & { value?: Period; onChange: (period: Period) => void; title?: string }

/** Lets the customer choose a period. Mounted only while it is open. `onChange` is called on "Save" only. */
function PeriodSheet(props: Props & { opensAt?: string; onDismiss: () => void }) {
  const { value, onChange, onDismiss, title, ...calendar } = props
  const { t } = useTranslation()
  const [{ from, to }, setPeriod] = useState<Partial<Period>>(value ?? {})
  const save = () => {
    onDismiss()
    if (from && to) onChange({ from, to })
  }
  const dates = { from: getFormattedDate(from), to: getFormattedDate(to) }
  return (
    <Sheet
      title={title ?? t('journey.period.title')}
      text={to ? t('journey.period.fromTo', dates) : t(from ? 'global.selectToDate' : 'global.selectFromDate')}
      action={{ label: t('common.save'), disabled: !to, onPress: save }}
      onDismiss={onDismiss}
    >
      <PeriodCalendar {...calendar} value={{ from, to }} onChange={setPeriod} />
    </Sheet>
  )
}

/** The period of a list, shown above it. Each of the two dates opens the calendar at its month. */
export function PeriodStrip({ noMargin, ...period }: Props & { value: Period; noMargin?: boolean }) {
  const [end, setEnd] = useState<RangeEnd>()
  const { from, to } = period.value
  return (
    <>
      <DateRangeStrip
        startDate={getFormattedDate(from)}
        endDate={getFormattedDate(to)}
        changeDateRange={setEnd}
        noMargin={noMargin}
      />
      {end !== undefined && (
        <PeriodSheet {...period} opensAt={end === FromTo.TO ? to : from} onDismiss={() => setEnd(undefined)} />
      )}
    </>
  )
}
