import { useState } from 'react'
import DateTimePicker from '@react-native-community/datetimepicker'
import { atNoon, rangeAtNoon, withinRange } from './calendarDays'
import type { DatePickerSheetProps } from './DatePickerSheet'

/** The phone's own date dialog. Leaving it chooses nothing. */
export function DatePickerSheet({
  date,
  title: _title,
  minimumDate,
  maximumDate,
  onSelectDate,
  onDismiss,
}: DatePickerSheetProps) {
  const range = rangeAtNoon({ minimumDate, maximumDate })
  const [start] = useState(() => withinRange(atNoon(date || new Date()), range))
  return (
    <DateTimePicker
      {...range}
      value={start}
      mode="date"
      testID="dateTimePicker"
      timeZoneOffsetInMinutes={0}
      onValueChange={(_, day) => onSelectDate?.(day)}
      onDismiss={onDismiss}
    />
  )
}
