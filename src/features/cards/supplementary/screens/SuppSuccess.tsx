import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_SUPP_ONBOARDING_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardHero } from '../../content/components/CardProductView'
import { CardOnboardingMessageView } from '../../onboarding/components/CardOnboardingMessageView'
import { QuestionTile } from '../components/QuestionTile'

export default function SuppSuccess({ route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_SUCCESS>) {
  const text = useSegmentTexts('productCreditCard.suppOnboarding.success')
  const { cardData, ocrData } = route.params
  return (
    <CardOnboardingMessageView
      picture={<CardHero {...cardData} />}
      title={text('congratsLabel')}
      text={text('emailInformation')}
      reference={ocrData.appRefId}
    >
      <QuestionTile />
    </CardOnboardingMessageView>
  )
}
