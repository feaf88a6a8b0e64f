import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { TextInputType } from '@/core/components/typography/types'

type Props = {
  id?: string
  error?: string
  tip?: string
  /** A short text at the end of the line. */
  end?: string
  /** Keeps the line's room while there is nothing to say, so that the page does not jump when there is. */
  keepsRoom?: boolean
}

/** The line under a field: its help, or what is wrong with the value. */
export function FieldNote({ id, error = '', tip = '', end, keepsRoom }: Props) {
  const isWrong = Boolean(error.trim())
  if (!isWrong && !tip && !end && !keepsRoom) return null
  return (
    <View style={[styles.line, !!tip && styles.help]}>
      <View aria-live="polite" style={styles.words}>
        <Text id={id} variant="paragraph5" grey type={isWrong ? TextInputType.ERROR : undefined}>
          {isWrong ? error : tip}
        </Text>
      </View>
      {!!end && (
        <Text variant="paragraph5" grey>
          {end}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', minHeight: 24, paddingTop: spacing.xs, paddingHorizontal: spacing.md, gap: spacing.sm },
  // Else it would stand as close to the next field as to its own.
  help: { marginBottom: spacing.sm },
  words: { flex: 1 },
})
