import { StyleSheet, View } from 'react-native'
import { CheckIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

/** Short lines, each with a tick. */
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
