import { View } from 'react-native'
import { Datepicker } from '@/core/components/pickers/Datepicker'
import type { DatePickerSheetProps } from '@/core/components/pickers/DatePickerSheet'
import { FieldNote } from './FieldNote'

type Props = Pick<DatePickerSheetProps, 'minimumDate' | 'maximumDate'> & {
  label: string
  value?: Date | null
  onChange: (day: Date) => void
  error?: string
  tip?: string
}

/** A field of a form for a day. */
export const DateField = ({ label, value, onChange, error, tip, ...bounds }: Props) => (
  <View>
    <Datepicker
      label={label}
      value={value ?? undefined}
      isWrong={Boolean(error)}
      onSelectDate={onChange}
      datePickerProps={bounds}
    />
    <FieldNote error={error} tip={tip} />
  </View>
)
