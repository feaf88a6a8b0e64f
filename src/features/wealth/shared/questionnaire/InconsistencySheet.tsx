import { useState } from 'react'
import { RadioField, Sheet } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'

const WAYS = ['proceed', 'change_current', 'change_goal'] as const
export type WayOn = (typeof WAYS)[number]

/** Warns that an answer contradicts the customer's goal, and asks which of the two to keep. */
export function InconsistencySheet({ onChoose }: { onChoose: (way: WayOn) => void }) {
  const t = useTexts('codes.wealthOnboarding')
  const [way, setWay] = useState<WayOn>()
  return (
    <Sheet
      visible
      title={t('inconsistences.title')}
      text={t('inconsistences.description')}
      onDismiss={() => onChoose('change_current')}
      action={{ label: t('confirm'), disabled: !way, onPress: () => way && onChoose(way) }}
    >
      <RadioField
        options={WAYS.map((value) => ({ value, label: t(`inconsistences.${value}`) }))}
        value={way}
        onChange={setWay}
      />
    </Sheet>
  )
}
