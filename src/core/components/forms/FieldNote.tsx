import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { TextInputType } from '@/core/components/typography/types'

type Props = {
  id?: string
  error?: string
  tip?: string
  /** Keeps the line's room while there is nothing to say, so that the page does not jump when there is. */
  keepsRoom?: boolean
}

/** The line under a field: its help, or what is wrong with the value. */
export function FieldNote({ id, error, tip, keepsRoom }: Props) {
  const words = error?.trim() || tip
  if (!words && !keepsRoom) return null
  return (
    <View aria-live="polite" style={styles.line}>
      {words ? (
        <Text id={id} variant="paragraph5" grey type={error?.trim() ? TextInputType.ERROR : undefined}>
          {words}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ line: { minHeight: 24, paddingTop: spacing.xs, paddingHorizontal: spacing.md } })
