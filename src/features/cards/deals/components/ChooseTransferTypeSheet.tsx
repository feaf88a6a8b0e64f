import { View } from 'react-native'
import { ListRow, Sheet } from '@/core/components'
import { BankIcon, CardsIcon, CashIcon, WalletIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { Party } from '@/core/journey/summary'
import { formatIban, maskNumber } from '@/core/utils/masks'
import type { DealOption } from '@/features/products/instalments/dealAmounts'
import { type DealTransferType, type Destination, offeredTransferTypes } from '../booking'

const looks = {
  OWN_VELMORA_ACCOUNT: { label: 'ownAccountLabel', Drawing: WalletIcon },
  OTHER_BANK_ACCOUNT: { label: 'toLocalBankLabel', Drawing: BankIcon },
  CASH_WITHDRAWAL: { label: 'cardlessCashLabel', Drawing: CashIcon },
  OTHER_BANK_CREDIT_CARD: { label: 'otherBankLabel', Drawing: CardsIcon },
} as const

/** Returns a function that describes the destination for a review. */
export function useDestinationParty() {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal.chooseTransferType')
  return (destination: Destination): Party => {
    if (destination.transferType === 'CASH_WITHDRAWAL') return { name: text(looks.CASH_WITHDRAWAL.label) }
    if (destination.transferType === 'OTHER_BANK_CREDIT_CARD') {
      const { nickName, cardNumber } = destination.destinationCreditCard.creditCardDetails
      return { name: nickName, identifier: maskNumber(cardNumber) }
    }
    const { accountShortName, accountNo, bankData } = destination.destinationAccount
    return { name: accountShortName, identifier: bankData ? formatIban(`AE${accountNo}`) : accountNo }
  }
}

type Props = {
  visible: boolean
  tenures: DealOption[]
  onTransferTypeSelection: (type: DealTransferType) => void
  onDismiss: () => void
}

/** Offers the destinations for which the bank has a plan. */
export function ChooseTransferTypeSheet({ tenures, onTransferTypeSelection, ...sheet }: Props) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal.chooseTransferType')
  return (
    <Sheet {...sheet} title={text('wantToSendLabel')}>
      <View>
        {offeredTransferTypes(tenures).map((type) => {
          const { label, Drawing } = looks[type]
          return (
            <ListRow key={type} icon={<Drawing />} title={text(label)} onPress={() => onTransferTypeSelection(type)} />
          )
        })}
      </View>
    </Sheet>
  )
}
