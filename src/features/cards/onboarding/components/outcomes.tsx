import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { InfoMessageRow } from '@/core/components'
import type { ResultPageProps } from '@/core/components/messages/ResultPage'
import type { SectionIn } from '@/core/i18n/textKeys'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { requestShowFeedback } from '@/core/state/commonState'
import type { ApplicationOutcome } from '../application'
import { CardOnboardingMessageView } from './CardOnboardingMessageView'

type Props = ApplicationOutcome & Pick<ResultPageProps, 'title' | 'text' | 'picture' | 'variant'>

export function Received({ data, optForDigitalCard, title, text: words, picture, variant }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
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

export function BeingChecked({
  notice,
  ...outcome
}: ApplicationOutcome & Pick<Props, 'picture'> & { notice: 'notifyDesc' | 'notifyDigital' }) {
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.cardOnboarding.thankYouEtb')
  useOnMount(() => void dispatch(requestShowFeedback('cardsOnboardingSuccess')))
  return (
    <Received
      {...outcome}
      variant="inProgress"
      title={text('thankYouTitle')}
      text={`${text('thankYouDesc1')} ${text(notice)}`}
    />
  )
}

/** The end of an application without a card. Unless it is final, the customer can go back to the steps. */
export function Stopped({
  name,
  isFinal,
  ...page
}: ComponentProps<typeof CardOnboardingMessageView> & {
  name: SectionIn<'productCreditCard.cardOnboarding'>
  isFinal?: boolean
}) {
  const { t } = useTranslation()
  const text = useSegmentTexts(`productCreditCard.cardOnboarding.${name}`)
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
