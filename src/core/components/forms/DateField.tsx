import { Datepicker } from '@/core/components/pickers/Datepicker'
import type { DatePickerSheetProps } from '@/core/components/pickers/DatePickerSheet'
import { FieldBox, type FieldBoxProps } from './FieldBox'

type Props = FieldBoxProps &
  Pick<DatePickerSheetProps, 'minimumDate' | 'maximumDate'> & {
    label: string
    value?: Date | null
    onChange: (day: Date) => void
  }

export const DateField = ({ label, value, onChange, minimumDate, maximumDate, ...box }: Props) => (
  <FieldBox {...box}>
    <Datepicker
      label={label}
      value={value ?? undefined}
      isWrong={Boolean(box.error)}
      onSelectDate={onChange}
      datePickerProps={{ minimumDate, maximumDate }}
    />
  </FieldBox>
)
