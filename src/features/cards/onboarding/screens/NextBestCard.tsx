import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS,
  ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD,
  ROUTE_CARD_ONBOARDING_PRODUCT_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import type { CardCmsRecord } from '../../content/useCardContent'
import { afterEligibility } from '../afterEligibility'
import { type EligibleCard, hasOption, numberOfStepsOf } from '../application'
import { EligibleCardItem } from '../components/EligibleCardItem'
import { eventParamsOf } from '../firstStep'
import { postNextCardEligibility } from '../state'

/** Offers other cards when the salary is too low for the chosen one. */
export default function NextBestCard({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const { nextBestCards, ...application } = route.params
  const { send, waiting } = useLazyRead(postNextCardEligibility)
  const { addEventParams } = useJourneyAnalytics()
  const itemOf = (card: EligibleCard) => ({ ...card, data: application.productItem.data })
  const take = async (card: EligibleCard, cardData: CardCmsRecord) => {
    addEventParams(eventParamsOf(itemOf(card), cardData))
    // Closes the key facts, so that the customer sees the loading state.
    navigation.popTo(ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD, route.params)
    const checked = await send({ appRefId: application.appRefId, variantId: card.variantId })
    if (checked.ok)
      afterEligibility(
        {
          ...application,
          productItem: itemOf(card),
          cardData,
          numberOfSteps: numberOfStepsOf(cardData),
          sendToRode: application.sendToRode && hasOption(cardData, 'RODE_ID'),
        },
        checked.response,
      )
  }
  const apply = (card: EligibleCard, cardData: CardCmsRecord) =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS, { cardData, onKFSAgree: () => take(card, cardData) })
  return (
    <Page
      title={text('title')}
      heading={text('nextBest.heading')}
      intro={text('nextBest.intro', { card: application.cardData.title })}
    >
      {nextBestCards.map((card) => (
        <EligibleCardItem
          key={card.variantId}
          item={card}
          nextBestCard={{ onPressApplyCard: (cardData) => apply(card, cardData), waiting }}
          onCardSelect={() =>
            navigation.push(ROUTE_CARD_ONBOARDING_PRODUCT_PAGE, {
              item: itemOf(card),
              onApply: (cardData) => apply(card, cardData),
            })
          }
        />
      ))}
    </Page>
  )
}
