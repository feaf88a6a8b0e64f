import { ROUTE_CARD_ACTIVATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pendingActivationCardsOf } from '@/features/products/holdings/useProductSummary'
import { CardChoice } from '../../shared/CardItems'
import { useCardTexts, useOwnCards } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.cardActivation.validateExpiry'

export default function CardActivationList({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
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
