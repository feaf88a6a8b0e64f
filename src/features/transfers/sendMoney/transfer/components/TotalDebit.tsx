import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { costsOf } from '../costs'
import type { Transfer } from '../transfer'

/** What leaves the source. It stands over the button, so that no phone is too small to show it. */
export function TotalDebit({ transfer, isPending }: { transfer: Transfer; isPending?: boolean }) {
  const { t } = useTranslation()
  const { total } = costsOf(transfer)
  if (total === undefined && !isPending) return null
  return (
    <View accessible aria-live="polite" style={styles.line}>
      <Text wrap variant="subtitle3">
        {t(transfer.isNow ? 'sendMoney.total' : 'sendMoney.totalToday')}
      </Text>
      <Text variant="subtitle2Bold">{getCurrencyFormattedString(total, transfer.source?.currency) || '…'}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
    paddingBottom: spacing.xs,
  },
})
