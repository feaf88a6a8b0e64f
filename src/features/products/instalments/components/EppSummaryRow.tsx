import { StyleSheet, View } from 'react-native'
import { Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'

/** `note` explains what the figure includes. */
export type EppSummary = { key: string; info: string; detail: string; note?: string; strong?: boolean }

/** One figure of a plan beside its name. */
export const EppSummaryRow = ({ info, detail, note, strong }: Omit<EppSummary, 'key'>) => (
  <View accessible>
    <View style={styles.line}>
      <Text variant={strong ? 'subtitle2' : 'paragraph4'} style={styles.info}>
        {info}
      </Text>
      <Text variant={strong ? 'subtitle2' : 'paragraph4'} style={styles.amount}>
        {detail}
      </Text>
    </View>
    {!!note && (
      <Text grey variant="paragraph5">
        {note}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm },
  info: { flex: 1, minWidth: '45%' },
  amount: { marginStart: 'auto', fontVariant: ['tabular-nums'] },
})
