import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Balance, Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { Flag } from '../../components/flags'
import type { Status, Transaction } from '../types'
import '../../texts'

const inks: Partial<Record<Status, string>> = {
  COMPLETED: 'semantic.success',
  PROCESSING: 'semantic.warning',
  REVIEW: 'semantic.warning',
  REJECTED: 'semantic.error',
}

export function StatusText({ status }: { status: Status }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const ink = inks[status]
  return (
    <Text variant="paragraph5" grey={!ink} color={ink && theme.get(ink)}>
      {t(`sendMoney.statuses.${status}`, { defaultValue: status })}
    </Text>
  )
}

export const referenceOf = ({ trxRefNo, hostTransactionReferenceNo, transactionReferenceNo }: Transaction) =>
  trxRefNo || hostTransactionReferenceNo || transactionReferenceNo

type Props = { transaction: Transaction; lines?: (string | undefined)[]; hint?: string; onPress?: () => void }

/** `hint` stands in the status's place and says what a press does. */
export function TransactionRow({ transaction, lines = [transaction.transactionDateString], hint, onPress }: Props) {
  const { beneficiaryName, amount, transactionCurrency, status } = transaction
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Flag currency={transactionCurrency} />
      <View style={styles.words}>
        <Text variant="subtitle3">{beneficiaryName}</Text>
        {lines.filter(Boolean).map((line) => (
          <Text key={line} grey variant="paragraph5">
            {line}
          </Text>
        ))}
      </View>
      <View style={styles.end}>
        <Balance size="row" amount={amount} currency={transactionCurrency} />
        {hint ? (
          <Text grey variant="paragraph5">
            {hint}
          </Text>
        ) : (
          <StatusText status={status} />
        )}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  words: { flex: 1, gap: spacing.xxs },
  end: { alignItems: 'flex-end', gap: spacing.xxs },
})
