import { type ComponentProps, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, ListRow, Sheet } from '@/core/components'
import { VaultIcon } from '@/core/components/icons/drawings'
import type { SectionIn } from '@/core/i18n/textKeys'
import type { ResultPageProps } from '@/core/components/messages/ResultPage'
import {
  type ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE,
  type ROUTE_CARD_ONBOARDING_SUCCESS_PAGE,
  type ROUTE_CARD_ONBOARDING_THANK_YOU,
  type ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB,
  type ROUTE_CARD_ONBOARDING_THANK_YOU_ETB,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { requestShowFeedback } from '@/core/state/commonState'
import { CardHero } from '../../content/CardProductView'
import { useCardTexts } from '../../shared/hooks'
import type { ApplicationOutcome } from '../application'
import { CardIllustration } from '../../shared/pictures'
import { CardOnboardingMessageView, useCardSupport, WriteToUs } from '../components/CardOnboardingMessageView'
import { DigitalCardArt } from '../components/DigitalCardArt'
import '../texts'

type Props = ApplicationOutcome & Pick<ResultPageProps, 'title' | 'text' | 'picture' | 'variant'>

function Received({ data, optForDigitalCard, title, text: words, picture, variant }: Props) {
  const text = useCardTexts('cardOnboarding')
  return (
    <CardOnboardingMessageView
      {...{ title, picture, variant }}
      text={words}
      reference={data.appRefId}
      contact={variant === 'inProgress'}
    >
      {data.isAnnualFeeApplied && (
        <InfoMessageRow
          infoMessage={text(optForDigitalCard ? 'digitalCard.annualFeeMessage' : 'physcialCard.annualFeeMessage')}
        />
      )}
    </CardOnboardingMessageView>
  )
}

export function CardOnboardingSuccess({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_SUCCESS_PAGE>) {
  const text = useCardTexts('cardOnboarding.success')
  const { cardData, optForDigitalCard } = route.params
  return (
    <Received
      {...route.params}
      picture={<CardHero {...cardData} />}
      title={text('title')}
      text={text(optForDigitalCard ? 'digital' : 'physical', { card: cardData.title })}
    />
  )
}

export function CardOnboardingThankYou({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_THANK_YOU>) {
  const text = useCardTexts('cardOnboarding.thankYou')
  return <Received {...route.params} variant="inProgress" title={text('title')} text={text('desc')} />
}

function BeingChecked({
  notice,
  ...outcome
}: ApplicationOutcome & Pick<Props, 'picture'> & { notice: 'notifyDesc' | 'notifyDigital' }) {
  const dispatch = useDispatch()
  const text = useCardTexts('cardOnboarding.thankYouEtb')
  useOnOpen(() => void dispatch(requestShowFeedback('cardsOnboardingSuccess')))
  return (
    <Received
      {...outcome}
      variant="inProgress"
      title={text('thankYouTitle')}
      text={`${text('thankYouDesc1')} ${text(notice)}`}
    />
  )
}

export const ThankYouEtb = ({ route: { params } }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_THANK_YOU_ETB>) => (
  <BeingChecked {...params} picture={<CardHero {...params.cardData} />} notice="notifyDesc" />
)

export const ThankYouDigitalEtb = ({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB>) => (
  <BeingChecked {...route.params} picture={<DigitalCardArt />} notice="notifyDigital" />
)

/** An end without a card. Unless it is final it lies over the steps, and leads back to what was answered. */
function Stopped({
  name,
  isFinal,
  ...page
}: ComponentProps<typeof CardOnboardingMessageView> & {
  name: SectionIn<'productCreditCard.cardOnboarding'>
  isFinal?: boolean
}) {
  const { t } = useTranslation()
  const text = useCardTexts(`cardOnboarding.${name}`)
  const navigation = useNavigation()
  const back = isFinal ? undefined : { label: t('common.back'), onPress: () => navigation.goBack() }
  return (
    <CardOnboardingMessageView
      variant="warning"
      title={text('title')}
      text={text('desc')}
      onBack={back?.onPress}
      secondary={back}
      {...page}
    />
  )
}

export function SelfEmployedError() {
  const text = useCardTexts('cardOnboarding.selfEmployeeError')
  const { phone } = useCardSupport()
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <Stopped contact name="selfEmployeeError" picture={<CardIllustration sign={<VaultIcon />} />}>
      <View>
        <ListRow icon={<VaultIcon />} title={text('lienCardTitle')} onPress={() => setIsOpen(true)} />
        <WriteToUs />
      </View>
      <Sheet
        visible={isOpen}
        onDismiss={close}
        icon={<VaultIcon />}
        title={text('lienCardTitle')}
        text={text('lienCardDesc', { phone })}
        action={{ label: text('okayBtn'), onPress: close }}
      />
    </Stopped>
  )
}

export const NotEmployedError = () => <Stopped contact name="notEmployed" />
export const CheckEligibilityError = () => <Stopped contact name="checkEligibilityError" />
export const CardOnboardingGenericError = () => (
  <Stopped name="genericError">
    <WriteToUs />
  </Stopped>
)

export function CheckEligibilityDecline({
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE>) {
  return <Stopped contact name="checkEligibilityDecline" isFinal reference={route.params.checkEligibility?.appRefId} />
}

export function CardOnboardingError({ navigation }: ScreenProps) {
  const text = useCardTexts('cardOnboarding.error')
  return <Stopped contact name="error" retry={{ label: text('tryAgainButton'), onPress: () => navigation.goBack() }} />
}
