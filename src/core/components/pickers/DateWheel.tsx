import DateTimePicker, { type IOSNativeProps } from '@react-native-community/datetimepicker'
import { currentLanguage } from '@/core/i18n/texts'
import type { Range } from './calendarDays'

export type DateWheelProps = Range & { value: Date; onChange: (day: Date) => void } & Partial<
    Omit<IOSNativeProps, 'value' | 'onChange' | 'display'>
  >

/** The phone's own wheel of days, months and years. */
export const DateWheel = ({ onChange, ...rest }: DateWheelProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    testID="dateTimePicker"
    // Not `timeZoneOffsetInMinutes={0}`: an iPhone ignores an offset of 0 and uses its own time zone.
    timeZoneName="GMT"
    locale={currentLanguage()}
    {...rest}
    onValueChange={(_, day) => onChange(day)}
  />
)
