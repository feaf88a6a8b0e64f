import { ClockIcon } from '@/core/components/icons/drawings'
import type {
  ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR,
  ROUTE_CARD_SUPP_ONBOARDING_SUCCESS,
  ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardHero } from '../../content/CardProductView'
import { CardOnboardingMessageView, WriteToUs } from '../../onboarding/components/CardOnboardingMessageView'
import { useCardTexts } from '../../shared/hooks'
import { CardIllustration } from '../../shared/pictures'
import '../texts'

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
      <WriteToUs />
    </CardOnboardingMessageView>
  )
}

export function SuppThankYou({ route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU>) {
  const text = useCardTexts('suppOnboarding.thankYou')
  return (
    <CardOnboardingMessageView
      variant="inProgress"
      title={text('title')}
      text={text('subtitle')}
      reference={route.params.ocrData.appRefId}
    >
      <WriteToUs />
    </CardOnboardingMessageView>
  )
}

export function EIDUploadError({ navigation, route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR>) {
  const text = useCardTexts('cardOnboarding.eidResult')
  const { title, desc } = route.params.error
  const rescan = { label: text('rescanBtn'), onPress: () => navigation.goBack() }
  return (
    <CardOnboardingMessageView variant="warning" title={title} text={desc} onBack={rescan.onPress} secondary={rescan}>
      <WriteToUs />
    </CardOnboardingMessageView>
  )
}

export function GenericError() {
  const text = useCardTexts('suppOnboarding.genericError')
  return (
    <CardOnboardingMessageView variant="warning" title={text('title')} text={text('desc')}>
      <WriteToUs />
    </CardOnboardingMessageView>
  )
}

export function OpenApplicationExistError() {
  const text = useCardTexts('suppOnboarding.primaryCardSelection')
  return (
    <CardOnboardingMessageView
      contact
      picture={<CardIllustration sign={<ClockIcon />} />}
      title={text('openAppTitle')}
      text={text('openAppDesc')}
    />
  )
}
