import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { Text } from '@/core/components'
import { LiveView } from '@/core/components/typography/Announcement'
import { spacing } from '@/core/components/spacing/Spacer'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { PAY_LATER, PAY_NOW, STANDING_INSTRUCTION } from '../../../shared/vocabulary'
import { costsOf } from '../costs'
import type { Transfer } from '../transfer'
import type { QuotedTransfer } from '../useTransfer'

const totals = { [PAY_NOW]: 'total', [PAY_LATER]: 'totalToday', [STANDING_INSTRUCTION]: 'totalEachTime' } as const

type Props = {
  transfer: Transfer
  /** For the form, where a blank line holds the space until there is a total, or an error. */
  quoted?: Pick<QuotedTransfer, 'hasAmount' | 'isPending'>
  error?: string
}

/** The total debit. It is shown above the button, so that it is visible on small phones, too. */
export function TotalDebit({ transfer, quoted, error }: Props) {
  const { t } = useTranslation()
  const { hasAmount, isPending } = quoted ?? { hasAmount: true, isPending: false }
  const label = t(`sendMoney.${totals[transfer.paymentSchedule.type]}`)
  const amount = hasAmount && getCurrencyFormattedString(costsOf(transfer).total, transfer.source?.currency)
  const shown = amount || (hasAmount && isPending && '…')
  if (!shown && (!quoted || error)) return null
  return (
    <LiveView accessible={Boolean(shown)} words={amount && [label, amount]} style={styles.line}>
      <Text variant="subtitle3" style={styles.label}>
        {shown && label}
      </Text>
      <Text variant="subtitle2Bold">{shown || '\u00a0'}</Text>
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
