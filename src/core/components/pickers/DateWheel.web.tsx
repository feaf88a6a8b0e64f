import { Calendar } from './Calendar'
import type { DateWheelProps } from './DateWheel'

/** Browsers have no wheel that looks and works the same everywhere, so this is a calendar. */
export const DateWheel = ({ value, onChange, minimumDate, maximumDate }: DateWheelProps) => (
  <Calendar value={value} onChange={onChange} minimumDate={minimumDate} maximumDate={maximumDate} />
)
