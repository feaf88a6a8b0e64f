import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Announcement, liveRegion } from '@/core/components/typography/Announcement'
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
  /** Whether the field has just been read out, and its note with it. */
  isHeard?: () => boolean
}

let lastAt = 0
/** Of all that is wrong with a form only the first is read out at once; the rest comes with its fields. */
function isFirst() {
  const before = lastAt
  lastAt = Date.now()
  return lastAt - before > 100
}

/** The line under a field: its help, or what is wrong with the value. */
export function FieldNote({ id, error = '', tip = '', end, keepsRoom, isHeard }: Props) {
  const isWrong = Boolean(error.trim())
  if (!isWrong && !tip && !end && !keepsRoom) return null
  return (
    <View style={[styles.line, !!tip && styles.help]}>
      <View {...liveRegion} style={styles.words}>
        {isWrong && (
          <Announcement isNews isKnown={() => !isFirst() || Boolean(isHeard?.())}>
            {error}
          </Announcement>
        )}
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
