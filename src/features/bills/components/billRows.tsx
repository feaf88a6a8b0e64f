import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Balance, InfoMessageRow, Skeleton, Text } from '@/core/components'
import { Bone } from '@/core/components/loaders/Skeleton'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSlab } from '@/core/journey/AccountSlab'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { BILL_CURRENCY, feeOf, minMaxType, shownNumber } from '../billerCodes'
import { billerName } from '../billerKits'
import { billers } from '../billers'
import { getIconInfo } from '../imageMap'
import { detectedAmount } from '../paymentRules'
import type { BillerAccount, DetectedBill } from '../types'

/** A card with an account's nickname, biller and number. `children` are shown below, e.g. the bill. */
export function BeneficiaryIdentityRow({ account, children }: { account: BillerAccount; children?: ReactNode }) {
  const { t } = useTranslation()
  const { slab } = useSlab()
  const { serviceTypeCode, nickname } = account
  const biller = billerName(t, serviceTypeCode)
  return (
    <View style={[slab, styles.card]}>
      <View accessible style={styles.line}>
        {getIconInfo(serviceTypeCode)}
        <View style={styles.words}>
          <Text variant="subtitle3">{nickname || biller}</Text>
          {[nickname && biller, shownNumber(account)].filter(Boolean).map((line) => (
            <Text key={line} variant="paragraph5" grey>
              {line}
            </Text>
          ))}
        </View>
      </View>
      {children}
    </View>
  )
}

type AmountProps = { code: string; bill: DetectedBill; atEnd?: boolean }

/** The labelled amount due, or the balance. An overpaid account shows a credit. */
export function BillPresentmentRow({ code, bill, atEnd }: AmountProps) {
  const { t } = useTranslation()
  const { kind, amount } = detectedAmount(code, bill)
  if (amount === undefined) return null
  const isBill = kind === minMaxType.OUTSTANDING_DUE_AMOUNT
  const label = !isBill
    ? 'myBillPayments.currentBalance'
    : amount < 0
      ? 'myBillPayments.inCredit'
      : 'myBillPayments.totalLabel'
  return (
    <View accessible style={atEnd ? styles.end : styles.start}>
      <Text variant="paragraph5" grey>
        {t(label)}
      </Text>
      <Balance size={atEnd ? 'row' : 'card'} amount={isBill ? Math.abs(amount) : amount} currency={BILL_CURRENCY} />
      {!atEnd && !!bill.dueDate && amount > 0 && (
        <Text variant="paragraph5" grey>
          {t(daysUntil(bill.dueDate) < 0 ? 'myBillPayments.wasDueOn' : 'myBillPayments.dueOn', {
            date: getFormattedDate(bill.dueDate),
          })}
        </Text>
      )}
    </View>
  )
}

type SkeletonProps = { atEnd?: boolean; hasDueDate?: boolean }

export const DetectedBillSkeleton = ({ atEnd, hasDueDate }: SkeletonProps) => (
  <Skeleton containerStyle={styles.bones}>
    <Bone style={atEnd ? styles.smallBone : styles.shortBone} />
    <Bone style={atEnd ? styles.smallBone : hasDueDate ? styles.highBone : styles.longBone} />
  </Skeleton>
)

/** Shows the biller's fee for this amount, if there is one. */
export function SewaFeesMessage({ code, billAmount }: { code: string; billAmount: number }) {
  const { t } = useTranslation()
  const sewaFee = feeOf(code, billAmount)
  if (!sewaFee) return null
  const parts = [
    t('myBillPayments.sewaFeeMsgPart1', { biller: billerName(t, code) }),
    t('myBillPayments.sewaFeeMsgPart2', { sewaFee }),
    t('myBillPayments.sewaFeeMsgPart3', { from: billers[code]?.fee?.from }),
  ]
  return <InfoMessageRow infoMessage={parts.join(' ')} />
}

const styles = StyleSheet.create({
  card: { gap: spacing.md, paddingVertical: spacing.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: spacing.xxs },
  start: { flexShrink: 1, alignItems: 'flex-start', gap: spacing.xxs },
  end: { alignItems: 'flex-end' },
  bones: { gap: spacing.sm },
  smallBone: { width: 72, height: 12 },
  shortBone: { width: '22%', height: 24 },
  longBone: { width: '100%', height: 16 },
  highBone: { width: '100%', height: 34 },
})
