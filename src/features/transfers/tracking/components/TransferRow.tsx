import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Balance, Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useLargeText } from '@/core/components/typography/useLargeText'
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

/** A transfer in a list. With large text, the amount is below the name. */
export function TransferRow({ name, lines, amount, currency, flagCurrency, withFlag, tag, onPress }: Props) {
  const isLarge = useLargeText()
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {!!flagCurrency && <CurrencyFlag code={flagCurrency} size={32} />}
      <View style={isLarge ? styles.stack : styles.pair}>
        <View style={[styles.words, !isLarge && styles.fill]}>
          <Text variant="subtitle3">{name}</Text>
          {lines.filter(Boolean).map((line, at) => (
            <Text key={at} grey variant="paragraph5">
              {line}
            </Text>
          ))}
        </View>
        <View style={isLarge ? styles.below : styles.end}>
          <View style={styles.amount}>
            {withFlag && <CurrencyFlag code={currency} size={14} />}
            <Balance size="row" amount={amount} currency={currency} />
          </View>
          {tag}
        </View>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  pair: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  stack: { flex: 1, gap: spacing.xs },
  words: { gap: spacing.xxs },
  fill: { flex: 1 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  end: { alignItems: 'flex-end', gap: spacing.xs, maxWidth: '45%' },
  below: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
})
