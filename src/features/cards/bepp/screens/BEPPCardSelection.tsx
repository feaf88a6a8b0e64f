import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_BEPP_TRANSACTION_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardChoice } from '../../shared/CardItems'
import { isActivePrimary } from '../../shared/card'
import { useOwnCards } from '../../shared/hooks'

export default function BEPPCardSelection({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const { state, creditCards } = useOwnCards()
  return (
    <CardChoice
      title={text('journeyTitle')}
      state={state}
      items={creditCards.filter(isActivePrimary)}
      onChoose={(creditCard) => navigation.navigate(ROUTE_CARD_BEPP_TRANSACTION_DETAILS, { creditCard })}
    />
  )
}
