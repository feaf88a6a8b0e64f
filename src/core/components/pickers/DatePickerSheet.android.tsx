import { useEffect, useEffectEvent } from 'react'
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { bankToday } from '@/core/utils/dates'
import { atNoon, fromPhonesZone, inPhonesZone, rangeAtNoon, withinRange } from './calendarDays'
import type { DatePickerSheetProps } from './DatePickerSheet'

/** The phone's own date dialog, opened once, however often its owner is drawn. Leaving it chooses nothing. */
export function DatePickerSheet({ date, minimumDate, maximumDate, onSelectDate, onDismiss }: DatePickerSheetProps) {
  const choose = useEffectEvent((day: Date) => onSelectDate?.(fromPhonesZone(day)))
  const leave = useEffectEvent(() => onDismiss?.())
  const open = useEffectEvent(() => {
    const range = rangeAtNoon({ minimumDate, maximumDate })
    DateTimePickerAndroid.open({
      // Whatever zone the dialog is given, Android reads its first and last day in the phone's: another one would shift
      // them.
      minimumDate: range.minimumDate && inPhonesZone(range.minimumDate),
      maximumDate: range.maximumDate && inPhonesZone(range.maximumDate),
      value: inPhonesZone(withinRange(atNoon(date || bankToday()), range)),
      mode: 'date',
      testID: 'dateTimePicker',
      onValueChange: (_, day) => choose(day),
      onDismiss: () => leave(),
      onError: () => leave(),
    })
  })
  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss('date').catch(() => undefined)
  }, [])
  return null
}
