import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Balance, Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import type { Amount } from '@/core/utils/amounts'
import { CurrencyFlag } from '../../shared/CurrencyFlag'

type Props = {
  name?: string
  /** Small lines under the name. */
  lines: (string | false | undefined)[]
  amount: Amount
  currency?: string
  /** The beneficiary's flag, before the name. */
  flagCurrency?: string
  /** Shows a small flag beside the amount. */
  withFlag?: boolean
  tag?: ReactNode
  onPress?: () => void
}

/** A transfer in a list. */
export const TransferRow = ({ name, lines, amount, currency, flagCurrency, withFlag, tag, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    {!!flagCurrency && <CurrencyFlag code={flagCurrency} size={32} />}
    <View style={styles.words}>
      <Text variant="subtitle3">{name}</Text>
      {lines.filter(Boolean).map((line, at) => (
        <Text key={at} grey variant="paragraph5">
          {line}
        </Text>
      ))}
    </View>
    <View style={styles.end}>
      <View style={styles.amount}>
        {withFlag && <CurrencyFlag code={currency} size={14} />}
        <Balance size="row" amount={amount} currency={currency} />
      </View>
      {tag}
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  words: { flex: 1, gap: spacing.xxs },
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  end: { alignItems: 'flex-end', gap: spacing.xs, maxWidth: '45%' },
})
