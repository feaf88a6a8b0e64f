import { useState } from 'react'
import { Calendar } from '@/core/components/pickers/Calendar'
import { CalendarMonths } from '@/core/components/pickers/CalendarMonths'
import { atNoon, withinRange } from '@/core/components/pickers/calendarDays'
import { bankToday, type DateInput } from '@/core/utils/dates'

/** Days in the bank's format: "2026-12-05". */
export type Period = { from: string; to: string }

export type DayLimits = {
  min?: DateInput
  max?: DateInput
  /** Disables a day, e.g. a weekend or a holiday. */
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

/** A calendar to choose a day from. None is preselected. */
export const DayCalendar = ({ value, onChange, ...limits }: DayProps) => (
  <MarkedCalendar {...limits} from={value} onChoose={onChange} />
)

/** The first press sets the start of a period, the second its end. A day before the start becomes the new start. */
const withDay = ({ from, to }: Partial<Period>, day: string) =>
  from && !to && day >= from ? { from, to: day } : { from: day }

type PeriodProps = DayLimits & { value: Partial<Period>; onChange: (period: Partial<Period>) => void; opensAt?: string }

/** A calendar to choose a period from. `to` is undefined between the two presses. */
export const PeriodCalendar = ({ value, onChange, ...rest }: PeriodProps) => (
  <MarkedCalendar {...rest} {...value} isFilter onChoose={(day) => onChange(withDay(value, day))} />
)

type ComingProps = Pick<PeriodProps, 'value' | 'onChange'> & { min: DateInput; max: DateInput }

/** The same with scrolling months, for a period that may last many months. */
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
