import { StyleSheet, View } from 'react-native'
import { IconChip } from '@/core/components/icons/IconChip'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

/** A step for a suspended customer to become active again. */
export function SuspendedStepRow({ title, number }: { title: string; number: number }) {
  const theme = useTheme()
  return (
    <View style={styles.row}>
      <IconChip size={28} color={theme.get('neutral.200')}>
        <Text variant="caption1" maxFontSizeMultiplier={1.3}>
          {number}
        </Text>
      </IconChip>
      <Text variant="paragraph4" style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  title: { flex: 1 },
})
