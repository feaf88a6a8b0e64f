import { useState } from 'react'
import { Calendar } from '@/core/components/pickers/Calendar'
import { CalendarMonths } from '@/core/components/pickers/CalendarMonths'
import { atNoon, withinRange } from '@/core/components/pickers/calendarDays'
import { bankToday, type DateInput } from '@/core/utils/dates'

/** Days are written as the bank takes them: "2026-12-05". */
export type Period = { from: string; to: string }

export type DayLimits = {
  min?: DateInput
  max?: DateInput
  /** Weekends, holidays: days that can't be pressed. */
  isClosed?: (day: string) => boolean
}

const dayOf = (noon: Date) => noon.toISOString().slice(0, 10)
const noonOf = (day: DateInput) => (day ? atNoon(day) : undefined)

type MarkedProps = DayLimits &
  Partial<Period> & { opensAt?: string; isFilter?: boolean; onChoose: (day: string) => void }

function MarkedCalendar({ from, to, opensAt = from, min, max, isFilter, isClosed, onChoose }: MarkedProps) {
  const range = { minimumDate: noonOf(min), maximumDate: noonOf(max) }
  const [shown, show] = useState(() => atNoon(opensAt || bankToday()))
  return (
    <Calendar
      {...range}
      isFilter={isFilter}
      value={withinRange(shown, range)}
      onChange={show}
      choice={{
        first: noonOf(from),
        last: noonOf(to),
        onChoose: (day) => onChoose(dayOf(day)),
        isClosed: (day) => Boolean(isClosed?.(dayOf(day))),
      }}
    />
  )
}

type DayProps = DayLimits & { value?: string; onChange: (day: string) => void }

/** A month to choose a day from; none is chosen until one is pressed. */
export const DayCalendar = ({ value, onChange, ...limits }: DayProps) => (
  <MarkedCalendar {...limits} from={value} onChoose={onChange} />
)

/** The first press begins a period and the second ends it; a day before the beginning begins anew. */
const withDay = ({ from, to }: Partial<Period>, day: string) =>
  from && !to && day >= from ? { from, to: day } : { from: day }

type PeriodProps = DayLimits & { value: Partial<Period>; onChange: (period: Partial<Period>) => void; opensAt?: string }

/** Months to choose a first and a last day from. `to` is missing between the two presses. */
export const PeriodCalendar = ({ value, onChange, ...rest }: PeriodProps) => (
  <MarkedCalendar {...rest} {...value} isFilter onChoose={(day) => onChange(withDay(value, day))} />
)

type ComingProps = Pick<PeriodProps, 'value' | 'onChange'> & { min: DateInput; max: DateInput }

/** The same for a period that may end many months after it begins: the months scroll. */
export const ComingPeriodCalendar = ({ value, onChange, min, max }: ComingProps) => (
  <CalendarMonths
    minimumDate={atNoon(min)}
    maximumDate={atNoon(max)}
    choice={{
      first: noonOf(value.from),
      last: noonOf(value.to),
      onChoose: (day) => onChange(withDay(value, dayOf(day))),
    }}
  />
)
