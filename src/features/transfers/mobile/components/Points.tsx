import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'

/** What the service does, a tick before each. */
export const Points = ({ texts }: { texts: string[] }) =>
  texts.map((text) => (
    <View key={text} style={styles.point}>
      <Icon themeVariant="semantic.success">
        <CheckIcon />
      </Icon>
      <Text wrap heighted>
        {text}
      </Text>
    </View>
  ))

const styles = StyleSheet.create({ point: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md } })
