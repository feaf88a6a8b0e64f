import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_ACTIVATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pendingActivationCardsOf } from '@/features/products/holdings/useProductSummary'
import { CardChoice } from '../../shared/CardItems'
import { useOwnCards } from '../../shared/hooks'

export default function CardActivationList({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardActivation.validateExpiry')
  const { state } = useOwnCards()
  return (
    <CardChoice
      title={text('headerText')}
      state={state}
      items={pendingActivationCardsOf(state.response?.products)}
      onChoose={(cardDetails) => navigation.navigate(ROUTE_CARD_ACTIVATION, { cardDetails })}
    />
  )
}
