import { ClockIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { CardOnboardingMessageView } from '../../onboarding/components/CardOnboardingMessageView'
import { CardIllustration } from '../../shared/pictures'

export default function OpenApplicationExistError() {
  const text = useSegmentTexts('productCreditCard.suppOnboarding.primaryCardSelection')
  return (
    <CardOnboardingMessageView
      contact
      picture={
        <SegmentPicture
          path="cards/onboarding/illustrations/{segment}/delivery-card.svg"
          fallback={<CardIllustration sign={<ClockIcon />} />}
        />
      }
      title={text('openAppTitle')}
      text={text('openAppDesc')}
    />
  )
}
