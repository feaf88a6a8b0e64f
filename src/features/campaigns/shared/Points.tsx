import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'

/** Short lines, each behind a tick. */
export const Points = ({ lines }: { lines: string[] }) => (
  <View style={styles.list}>
    {lines.map((line) => (
      <View key={line} style={styles.point}>
        <Icon size={20} themeVariant="accent">
          <CheckIcon />
        </Icon>
        <Text wrap heighted>
          {line}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({ list: { gap: spacing.sm }, point: { flexDirection: 'row', gap: spacing.sm } })
