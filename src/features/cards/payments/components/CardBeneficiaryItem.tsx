import { AvatarText, ListRow } from '@/core/components'
import { maskNumber } from '@/core/utils/masks'
import type { BillBeneficiary } from '@/features/beneficiaries/billPayment/types'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

/** A saved card; it can be chosen once it is active. */
export function CardBeneficiaryItem({ item, onSelect }: { item: BillBeneficiary; onSelect?: () => void }) {
  const text = useCardTexts('creditCards.payments.payToCard')
  const lines: Record<string, string | undefined> = {
    ACTIVE: [item.bankName, maskNumber(item.maskedCardNumber ?? item.accountNumber)].filter(Boolean).join(' · '),
    DRAFT: text('draftLabel'),
    IN_COOLING_PERIOD: text('inCoolingLabel', { time: item.activeAfterDuration }),
  }
  return (
    <ListRow
      left={<AvatarText label={item.nickname.slice(0, 1).toUpperCase()} />}
      title={item.nickname}
      text={lines[item.status ?? '']}
      onPress={item.status === 'ACTIVE' ? onSelect : undefined}
    />
  )
}
