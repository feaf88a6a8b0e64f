import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'
import { Sheet } from '@/core/components/sheets/Sheet'
import { bankDay, bankToday, type DateInput } from '@/core/utils/dates'
import { atNoon, type Bounds, rangeAtNoon, withinRange } from './calendarDays'
import { DateWheel, type DateWheelProps } from './DateWheel'

export type DatePickerSheetProps = Partial<Omit<DateWheelProps, keyof Bounds | 'value' | 'onChange' | 'onDismiss'>> &
  Bounds & {
    /** The initial day. Defaults to today. */
    date?: DateInput
    title?: string
    /** Called with the chosen day, at noon in UTC. */
    onSelectDate?: (day: Date) => void
    onDismiss?: () => void
  }

export function DatePickerSheet({
  date,
  title = '',
  minimumDate,
  maximumDate,
  onSelectDate,
  onDismiss,
  ...rest
}: DatePickerSheetProps) {
  const { t } = useTranslation()
  const range = rangeAtNoon({ minimumDate, maximumDate })
  const [day, setDay] = useState(() => withinRange(atNoon(bankDay(date) || bankToday()), range))
  return (
    // The phone's date wheel handles the touches itself.
    <Sheet
      title={title}
      onDismiss={onDismiss}
      scrolls={Platform.OS === 'web'}
      action={{ label: t('global.save'), onPress: () => onSelectDate?.(day) }}
    >
      <DateWheel {...rest} {...range} value={day} onChange={setDay} />
    </Sheet>
  )
}
