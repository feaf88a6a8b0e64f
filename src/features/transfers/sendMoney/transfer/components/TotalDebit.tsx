import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { Text } from '@/core/components'
import { LiveView } from '@/core/components/typography/Announcement'
import { spacing } from '@/core/components/spacing/Spacer'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { PAY_LATER, PAY_NOW, STANDING_INSTRUCTION } from '../../../shared/vocabulary'
import { costsOf } from '../costs'
import type { Transfer } from '../transfer'

const totals = { [PAY_NOW]: 'total', [PAY_LATER]: 'totalToday', [STANDING_INSTRUCTION]: 'totalEachTime' } as const

/** The total debit. It is shown above the button, so that it is visible on small phones, too. */
export function TotalDebit({ transfer, isPending }: { transfer: Transfer; isPending?: boolean }) {
  const { t } = useTranslation()
  const { total } = costsOf(transfer)
  if (total === undefined && !isPending) return null
  const label = t(`sendMoney.${totals[transfer.paymentSchedule.type]}`)
  const amount = getCurrencyFormattedString(total, transfer.source?.currency)
  return (
    <LiveView accessible words={amount && [label, amount]} style={styles.line}>
      <Text variant="subtitle3" style={styles.label}>
        {label}
      </Text>
      <Text variant="subtitle2Bold">{amount || '…'}</Text>
    </LiveView>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    // The amount wraps below enlarged text.
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.md,
    paddingBottom: spacing.xs,
  },
  label: { flexGrow: 1 },
})
