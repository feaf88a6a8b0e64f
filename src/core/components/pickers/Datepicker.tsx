import { useState } from 'react'
import { View } from 'react-native'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { useMarkDirty } from '@/core/navigation/leaving'
import { useKeyedState } from '@/core/state/useKeyedState'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'
import { useTranslation } from 'react-i18next'
import { DatePickerSheet, type DatePickerSheetProps } from './DatePickerSheet'

type Props = {
  value?: DateInput
  label?: string
  editable?: boolean
  isWrong?: boolean
  onSelectDate?: (day: Date) => void
  /** Further settings of the picker, such as its bounds. */
  datePickerProps?: DatePickerSheetProps
}

/** A field that opens a date picker. */
export function Datepicker({ value, label, editable = true, isWrong, onSelectDate, datePickerProps }: Props) {
  const { t } = useTranslation()
  const markDirty = useMarkDirty()
  const [isOpen, setIsOpen] = useState(false)
  const [date, setDate] = useKeyedState(value, getFormattedDate(value))
  return (
    <View style={{ opacity: editable ? 1 : 0.6 }}>
      <ChoiceField
        label={label}
        value={getFormattedDate(date)}
        state={isWrong ? 'error' : undefined}
        disabled={!editable}
        onPress={() => setIsOpen(true)}
        right={
          <Icon themeVariant="neutral.BlueishGray">
            <CalendarIcon />
          </Icon>
        }
      />
      {isOpen && (
        <DatePickerSheet
          date={date}
          title={label ?? t('forms.chooseDate')}
          onDismiss={() => setIsOpen(false)}
          onSelectDate={(day) => {
            setIsOpen(false)
            setDate(day)
            markDirty()
            onSelectDate?.(day)
          }}
          {...datePickerProps}
        />
      )}
    </View>
  )
}
