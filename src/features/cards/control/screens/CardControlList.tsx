import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_CONTROL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardChoice } from '../../shared/CardItems'
import { useOwnCards } from '../../shared/hooks'

export default function CardControlList({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const { state, allCards } = useOwnCards()
  return (
    <CardChoice
      title={text('pageTitle')}
      state={state}
      items={allCards}
      onChoose={(cardDetails) => navigation.navigate(ROUTE_CARD_CONTROL, { cardDetails })}
    />
  )
}
