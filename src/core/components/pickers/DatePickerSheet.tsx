import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components/buttons/Button'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import type { DateInput } from '@/core/utils/dates'
import { atNoon, rangeAtNoon, withinRange } from './calendarDays'
import { DateWheel, type DateWheelProps } from './DateWheel'

export type DatePickerSheetProps = Partial<Omit<DateWheelProps, 'value' | 'onChange' | 'onDismiss'>> & {
  /** The day to start from; today when there is none. */
  date?: DateInput
  title?: string
  /** Called with the chosen day, at noon in UTC. */
  onSelectDate?: (day: Date) => void
  onDismiss?: () => void
}

/** Lets the customer choose a day and save it. */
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
  const [day, setDay] = useState(() => withinRange(atNoon(date || new Date()), range))
  return (
    <SlideUp backdrop topbar scrolls={false} color="#fff" animationType="fade" aria-label={title} onDismiss={onDismiss}>
      <Spacer size="md" />
      <Text variant="subtitle3" role="heading">
        {title}
      </Text>
      <Spacer size="sm" />
      <DateWheel {...rest} {...range} value={day} onChange={setDay} />
      <Spacer size="sm" />
      <Button primary onPress={() => onSelectDate?.(day)}>
        {t('global.save')}
      </Button>
      <Spacer size="lg" />
    </SlideUp>
  )
}
