import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LineSeparator, ProductCard, Spacer, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { useTheme } from '@/core/theme/theme'

type Props = {
  description?: string
  /** The amount as text, with its sign and currency. */
  balance?: string
  /** Incoming money is highlighted. */
  isCredit?: boolean
  detail?: string
  extraDetail?: string
  /** Whether `renderExtra` has something to add. */
  extra?: boolean
  renderExtra?: () => ReactNode
  /** A small label, such as the plan that a purchase is repaid in. */
  chip?: string
  testPropsDesc?: object
  testPropsBalance?: object
  testPropsDetail?: object
}

/** A row for one transaction. */
export function TransactionRow({
  description,
  balance,
  isCredit = false,
  detail = '',
  extraDetail,
  extra = false,
  renderExtra,
  chip,
  testPropsDesc,
  testPropsBalance,
  testPropsDetail,
}: Props) {
  const theme = useTheme()
  const lines = useLargeText() ? undefined : 2
  return (
    <View>
      <View style={styles.inset}>
        <View style={[styles.line, styles.top]}>
          <Text {...testPropsDesc} variant="subtitle3" numberOfLines={lines} style={styles.description}>
            {description}
          </Text>
          <Text
            {...testPropsBalance}
            variant="subtitle3"
            color={isCredit ? theme.get('semantic.success') : undefined}
            style={styles.amount}
          >
            {balance}
          </Text>
        </View>
        <Spacer size="xxs" />
        <View style={styles.line}>
          <Text {...testPropsDetail} variant="caption2" opacity={0.8} style={styles.description}>
            {detail}
          </Text>
          {!!chip && <ProductCard.Segment label={chip} />}
        </View>
        {!!extraDetail && (
          <>
            <Spacer size="xs" />
            <Text variant="paragraph5" grey>
              {extraDetail}
            </Text>
          </>
        )}
      </View>
      {extra && (
        <>
          <Spacer size="sm" />
          {renderExtra?.()}
        </>
      )}
      <LineSeparator />
    </View>
  )
}

const styles = StyleSheet.create({
  inset: { paddingVertical: 12 },
  // The amount wraps below large text.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.md },
  top: { alignItems: 'flex-start' },
  description: { flex: 1, minWidth: '45%' },
  amount: { marginStart: 'auto', fontVariant: ['tabular-nums'] },
})
