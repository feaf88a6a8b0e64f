import type { ROUTE_CARD_ONBOARDING_THANK_YOU } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCardTexts } from '../../shared/hooks'
import { Received } from '../components/outcomes'
import '../texts'

export default function CardOnboardingThankYou({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_THANK_YOU>) {
  const text = useCardTexts('cardOnboarding.thankYou')
  return <Received {...route.params} variant="inProgress" title={text('title')} text={text('desc')} />
}
