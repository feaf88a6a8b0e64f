import { useTranslation } from 'react-i18next'
import { ListRow } from '@/core/components'
import { ClockIcon, MailIcon } from '@/core/components/icons/drawings'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import type {
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR,
  ROUTE_CARD_SUPP_ONBOARDING_SUCCESS,
  ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { sendEmail } from '@/core/utils/outsideApps'
import { CardHero } from '../../content/CardProductView'
import {
  CardOnboardingMessageView,
  useCardSupport,
  WriteToUs,
} from '../../onboarding/components/CardOnboardingMessageView'
import { useCardTexts } from '../../shared/hooks'
import { CardIllustration } from '../../shared/pictures'
import '../texts'

function QuestionTile() {
  const text = useCardTexts('suppOnboarding')
  const { email } = useCardSupport()
  return (
    <ListRow
      icon={<MailIcon />}
      title={text('thankYou.gotQuestionTitle')}
      text={text('thankYou.gotQuestionDesc')}
      onPress={() => sendEmail(email, text('success.cardSupportEmailTile'))}
    />
  )
}

export function SuppSuccess({ route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_SUCCESS>) {
  const text = useCardTexts('suppOnboarding.success')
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

export function ThankYou({ route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU>) {
  const text = useCardTexts('suppOnboarding.thankYou')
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

export function EIDUploadError({ navigation, route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR>) {
  const text = useCardTexts('cardOnboarding.eidResult')
  const { title, desc } = route.params.error
  const rescan = { label: text('rescanBtn'), onPress: () => navigation.goBack() }
  return (
    <CardOnboardingMessageView variant="warning" title={title} text={desc} onBack={rescan.onPress} retry={rescan}>
      <QuestionTile />
    </CardOnboardingMessageView>
  )
}

/** Lies over the filled steps. */
export function GenericError({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useCardTexts('suppOnboarding.genericError')
  return (
    <CardOnboardingMessageView
      variant="warning"
      title={text('title')}
      text={text('desc')}
      retry={{ label: t('kit.tryAgain'), onPress: () => navigation.goBack() }}
    >
      <WriteToUs />
    </CardOnboardingMessageView>
  )
}

export function OpenApplicationExistError() {
  const text = useCardTexts('suppOnboarding.primaryCardSelection')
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
