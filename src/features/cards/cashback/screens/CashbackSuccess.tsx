import { InfoMessageRow } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_CASHBACK_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { maskNumber } from '@/core/utils/masks'
import { backToOpener, Done } from '../../shared/Outcome'
import { aed } from '../../shared/card'

export default function CashbackSuccess({ route }: ScreenProps<typeof ROUTE_CARD_CASHBACK_SUCCESS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.cashback')
  const { redeemCashbackAmount, cardNo } = route.params
  // The bank doesn't return every card's number.
  const card = cardNo ? ` ${maskNumber(cardNo)}` : ''
  return (
    <Done
      title={text('successRedeemTitle')}
      text={text('successRedeemDesc1', { amount: aed(redeemCashbackAmount), card })}
      action={{ label: text('successCta'), onPress: backToOpener }}
    >
      <InfoMessageRow infoMessage={text('successInfoBox')} />
    </Done>
  )
}
