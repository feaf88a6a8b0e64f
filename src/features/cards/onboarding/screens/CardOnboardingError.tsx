import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Stopped } from '../components/outcomes'

export default function CardOnboardingError({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.error')
  return <Stopped contact name="error" retry={{ label: text('tryAgainButton'), onPress: () => navigation.goBack() }} />
}
