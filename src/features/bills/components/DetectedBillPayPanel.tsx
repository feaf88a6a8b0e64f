import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, InfoMessageRow, TapToRefresh } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { isPostpaid } from '../billerCodes'
import { useBillDetection, useBillerPaymentRules } from '../hooks'
import { canBePaid } from '../paymentRules'
import type { BillerAccount } from '../types'
import { BillPresentmentRow, DetectedBillSkeleton } from './billRows'

/** The amount due on an account or its balance, with a button to pay it. */
export function DetectedBillPayPanel({ beneficiary, onPay }: { beneficiary: BillerAccount; onPay: () => void }) {
  const { t } = useTranslation()
  const code = beneficiary.serviceTypeCode
  const detection = useBillDetection(beneficiary)
  const rules = useBillerPaymentRules(code)
  if (detection.error) return <TapToRefresh onTap={detection.retry} />
  if (!detection.response || !rules) return <DetectedBillSkeleton hasDueDate={isPostpaid(code)} />

  const enablePay = canBePaid(rules, detection.response)
  return (
    <>
      <View style={styles.line}>
        <BillPresentmentRow code={code} bill={detection.response} />
        <Button small disabled={!enablePay} onPress={onPay} style={styles.button}>
          {t(rules.isPostpaidType ? 'myBillPayments.pay' : 'myBillPayments.topUp')}
        </Button>
      </View>
      {!enablePay && rules.isKnown && <InfoMessageRow infoMessage={t('myBillPayments.canOnlyBePaidForOutStanding')} />}
    </>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.sm,
  },
  // At the end even without an amount beside it.
  button: { minWidth: 96, marginStart: 'auto' },
})
