import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_ONBOARDING_SUCCESS_PAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardHero } from '../../content/components/CardProductView'
import { Received } from '../components/outcomes'

export default function CardOnboardingSuccess({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_SUCCESS_PAGE>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.success')
  const { cardData, optForDigitalCard } = route.params
  return (
    <Received
      {...route.params}
      picture={<CardHero {...cardData} />}
      title={text('title')}
      text={text(optForDigitalCard ? 'digital' : 'physical', { card: cardData.title })}
    />
  )
}
