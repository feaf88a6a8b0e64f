import { useTranslation } from 'react-i18next'
import { AvatarText, ListRow } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { maskNumber } from '@/core/utils/masks'
import { isPayable } from '@/features/bills/paymentRules'
import type { BillBeneficiary } from '@/features/bills/types'
import { durationText } from '@/features/beneficiaries/shared/cooling'

/** A saved card. It is disabled if it can't be paid now. */
export function CardBeneficiaryItem({ item, onSelect }: { item: BillBeneficiary; onSelect?: () => void }) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.payments.payToCard')
  const name = item.nickname || item.fullName || item.bankName || ''
  const number = maskNumber(item.maskedCardNumber ?? item.accountNumber)
  const time = durationText(item.activeAfterDuration, t)
  const lines: Record<string, string | undefined> = {
    DRAFT: text('draftLabel'),
    IN_COOLING_PERIOD: time ? text('inCoolingLabel', { time }) : text('draftLabel'),
  }
  return (
    <ListRow
      left={<AvatarText label={name.slice(0, 1).toUpperCase()} />}
      title={name}
      text={isPayable(item) ? [item.bankName, number].filter(Boolean).join(' · ') : lines[item.status ?? '']}
      onPress={isPayable(item) ? onSelect : undefined}
    />
  )
}
