import { StyleSheet } from 'react-native'
import { Radio } from '@/core/components'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { Markdown } from '@/core/components/markdown/Markdown'
import { spacing } from '@/core/components/spacing/Spacer'

type Props<Id> = {
  id: Id
  isSelected: boolean
  onPress: (id: Id) => void
  type?: 'radio' | 'checkbox'
  /** Markdown */
  children: string
}

/** An answer option with the bank's text. */
export function CpraOptionCard<Id>({ id, isSelected, onPress, type = 'radio', children }: Props<Id>) {
  return (
    <OptionRow
      role={type}
      chosen={isSelected}
      onPress={() => onPress(id)}
      right={
        type === 'radio' ? <Radio themeVariant="neutral" selected={isSelected} /> : <CheckMark checked={isSelected} />
      }
      style={styles.card}
    >
      <Markdown>{children}</Markdown>
    </OptionRow>
  )
}

const styles = StyleSheet.create({ card: { minHeight: 56, paddingVertical: spacing.sm } })
