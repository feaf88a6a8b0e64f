import { FieldBox } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'

type Props = FieldBoxProps & { label: string; value?: string; onPress: () => void }

/** A form's field whose value is chosen on a screen of its own. */
export const ListField = ({ label, value, onPress, ...box }: Props) => (
  <FieldBox {...box}>
    <ChoiceField label={label} value={value} state={box.error ? 'error' : undefined} onPress={onPress} />
  </FieldBox>
)
