import { StyleSheet, View } from 'react-native'
import { RoundBadge, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

export function NumberedPoints({ points }: { points: string[] }) {
  const theme = useTheme()
  return points.map((point, at) => (
    <View key={point} accessible style={styles.row}>
      <RoundBadge radius={12} color={theme.get('neutral.200')}>
        <Text variant="caption1" maxFontSizeMultiplier={1.3}>
          {at + 1}
        </Text>
      </RoundBadge>
      <Text heighted style={styles.words}>
        {point}
      </Text>
    </View>
  ))
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: spacing.md }, words: { flex: 1 } })
