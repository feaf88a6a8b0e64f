import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FieldBox, Icon, Sheet } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { DayCalendar } from '@/core/journey/calendars'
import { getFormattedDate } from '@/core/utils/dates'
import type { CalendarProps } from '../pocketMoneyRules'

type SheetProps = CalendarProps & { selectedDate: string; onSelect: (day: string) => void; onClose: () => void }

function PocketMoneyCalendarSheet({
  heading,
  subHeading,
  buttonText,
  minDate,
  maxDate,
  selectedDate,
  onSelect,
  onClose,
}: SheetProps) {
  const { t } = useTranslation()
  const [day, setDay] = useState(selectedDate)
  return (
    <Sheet
      visible
      onDismiss={onClose}
      title={heading}
      text={subHeading}
      testIDs={{ title: 'calendarHeading', text: 'calendarSubHeading' }}
      secondary={{ label: t('common.cancel'), onPress: onClose, testID: 'calendarCrossIcon' }}
      action={{ label: buttonText, onPress: () => onSelect(day), disabled: !day, testID: 'calendarSaveButton' }}
    >
      <DayCalendar value={day} onChange={setDay} min={minDate} max={maxDate} />
    </Sheet>
  )
}

type Props = FieldBoxProps & { label: string; calendar: CalendarProps; value: string; onChange: (day: string) => void }

export function PocketMoneyDateField({ label, calendar, value, onChange, ...box }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const take = (day: string) => {
    setIsOpen(false)
    onChange(day)
  }
  return (
    <FieldBox {...box}>
      <ChoiceField
        label={label}
        value={getFormattedDate(value)}
        state={box.error ? 'error' : undefined}
        right={
          <Icon themeVariant="neutral.BlueishGray">
            <CalendarIcon />
          </Icon>
        }
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <PocketMoneyCalendarSheet {...calendar} selectedDate={value} onSelect={take} onClose={() => setIsOpen(false)} />
      )}
    </FieldBox>
  )
}
