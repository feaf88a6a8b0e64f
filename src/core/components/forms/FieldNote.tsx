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
  /** Reserves the line's height while it is empty, so that the page doesn't jump when an error appears. */
  keepsRoom?: boolean
  /** Whether the screen reader has just read the field, and this note with it. */
  isHeard?: () => boolean
}

let lastAt = 0
/** Of several errors that appear together only the first is announced. The others are read with their fields. */
function isFirst() {
  const before = lastAt
  lastAt = Date.now()
  return lastAt - before > 100
}

/** The line under a field: its help text or its error. */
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
  // Keeps the help text closer to its own field than to the next one.
  help: { marginBottom: spacing.sm },
  words: { flex: 1 },
})
