import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardOnboardingMessageView } from '../../onboarding/components/CardOnboardingMessageView'
import { QuestionTile } from '../components/QuestionTile'
import '../../onboarding/texts'

export default function EIDUploadError({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.eidResult')
  const { title, desc } = route.params.error
  const rescan = { label: text('rescanBtn'), onPress: () => navigation.goBack() }
  return (
    <CardOnboardingMessageView variant="warning" title={title} text={desc} onBack={rescan.onPress} retry={rescan}>
      <QuestionTile />
    </CardOnboardingMessageView>
  )
}
