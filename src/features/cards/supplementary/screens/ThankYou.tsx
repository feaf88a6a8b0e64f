import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardOnboardingMessageView } from '../../onboarding/components/CardOnboardingMessageView'
import { QuestionTile } from '../components/QuestionTile'

export default function ThankYou({ route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU>) {
  const text = useSegmentTexts('productCreditCard.suppOnboarding.thankYou')
  return (
    <CardOnboardingMessageView
      variant="inProgress"
      title={text('title')}
      text={text('subtitle')}
      reference={route.params.ocrData.appRefId}
    >
      <QuestionTile />
    </CardOnboardingMessageView>
  )
}
