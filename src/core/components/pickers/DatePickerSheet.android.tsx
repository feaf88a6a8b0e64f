import { useEffect, useEffectEvent } from 'react'
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { bankToday } from '@/core/utils/dates'
import { atNoon, rangeAtNoon, withinRange } from './calendarDays'
import type { DatePickerSheetProps } from './DatePickerSheet'

/** The phone's own date dialog, opened once, however often its owner is drawn. Leaving it chooses nothing. */
export function DatePickerSheet({ date, minimumDate, maximumDate, onSelectDate, onDismiss }: DatePickerSheetProps) {
  const choose = useEffectEvent((day: Date) => onSelectDate?.(day))
  const leave = useEffectEvent(() => onDismiss?.())
  const open = useEffectEvent(() => {
    const range = rangeAtNoon({ minimumDate, maximumDate })
    DateTimePickerAndroid.open({
      ...range,
      value: withinRange(atNoon(date || bankToday()), range),
      mode: 'date',
      testID: 'dateTimePicker',
      timeZoneName: 'GMT',
      onValueChange: (_, day) => choose(day),
      onDismiss: () => leave(),
    })
  })
  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss('date')
  }, [])
  return null
}
