import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCardTexts } from '../../shared/hooks'
import { Stopped } from '../components/outcomes'
import '../texts'

export default function CardOnboardingError({ navigation }: ScreenProps) {
  const text = useCardTexts('cardOnboarding.error')
  return <Stopped contact name="error" retry={{ label: text('tryAgainButton'), onPress: () => navigation.goBack() }} />
}
