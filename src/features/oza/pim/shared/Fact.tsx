import { StyleSheet, View } from 'react-native'
import { Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'

/** A row of a card with a label and a value. */
export const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text grey>{label}</Text>
    <Text variant="caption1">{value}</Text>
  </View>
)

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.md },
})
