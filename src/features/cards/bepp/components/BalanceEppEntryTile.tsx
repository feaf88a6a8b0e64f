import { useTranslation } from 'react-i18next'
import { Text } from '@/core/components'
import { useRead } from '@/core/state/useRead'
import { formatNumber } from '@/core/utils/amounts'
import { InvitationTile } from '@/features/products/instalments/components/InvitationTile'
import type { CardDetails } from '@/features/products/shared/types'
import { beppEnquiry, canBeConverted } from '../state'

type Props = { encryptedCardNumber: string; cardProductDetails: CardDetails; onPress?: () => void }

/** Offers to repay the card's balance in instalments. Renders nothing if the bank has no such offer. */
export function BalanceEppEntryTile({ encryptedCardNumber, cardProductDetails, onPress = () => {} }: Props) {
  const { t } = useTranslation()
  const { response: offer } = useRead(beppEnquiry, { cardNumber: encryptedCardNumber })

  const { maximumEligibleAmount, beppMinEmi } = offer ?? {}
  if (!canBeConverted(cardProductDetails, offer)) return null

  const amount = (value: number | undefined) => (
    <Text variant="caption1">{` ${t('currency.AED')}\u00a0${formatNumber(value)} `}</Text>
  )
  return (
    <InvitationTile onPress={onPress}>
      <Text variant="paragraph5">
        {t('productCreditCard.creditCards.bepp.entryTileText')}
        {amount(maximumEligibleAmount)}
        {t('productCreditCard.creditCards.bepp.entryTileText1')}
        {amount(beppMinEmi)}
        {t('productCreditCard.creditCards.bepp.entryTileText2')}
      </Text>
    </InvitationTile>
  )
}
