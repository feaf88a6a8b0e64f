import { useEffect, useEffectEvent } from 'react'
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { bankDay, bankToday } from '@/core/utils/dates'
import { atNoon, fromPhonesZone, inPhonesZone, rangeAtNoon, withinRange } from './calendarDays'
import type { DatePickerSheetProps } from './DatePickerSheet'

/**
 * The phone's own date dialog. It opens once, on mounting, however often this is rendered. Closing it chooses nothing.
 */
export function DatePickerSheet({ date, minimumDate, maximumDate, onSelectDate, onDismiss }: DatePickerSheetProps) {
  const choose = useEffectEvent((day: Date) => onSelectDate?.(fromPhonesZone(day)))
  const leave = useEffectEvent(() => onDismiss?.())
  const open = useEffectEvent(() => {
    const range = rangeAtNoon({ minimumDate, maximumDate })
    DateTimePickerAndroid.open({
      // Android reads the minimum and maximum in the phone's time zone, whatever zone the dialog is given. In another
      // zone they would be shifted.
      minimumDate: range.minimumDate && inPhonesZone(range.minimumDate),
      maximumDate: range.maximumDate && inPhonesZone(range.maximumDate),
      value: inPhonesZone(withinRange(atNoon(bankDay(date) || bankToday()), range)),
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
