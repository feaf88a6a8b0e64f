import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_ONBOARDING_THANK_YOU } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Received } from '../components/outcomes'

export default function CardOnboardingThankYou({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_THANK_YOU>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.thankYou')
  return <Received {...route.params} variant="inProgress" title={text('title')} text={text('desc')} />
}
