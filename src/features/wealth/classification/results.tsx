import { Text } from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_WEALTH_CPRARENEW,
  type ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION,
  type ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useWealthTexts } from '../shared/useWealthTexts'
import { WealthErrorView } from '../shared/WealthErrorView'
import { CLIENT_CLASSIFICATION_ERROR_CODES } from './state'
import { useWaysOn } from './useWaysOn'
import './texts'

export function ClientClassificationConfirmationScreen({
  route,
}: ScreenProps<typeof ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION>) {
  const t = useWealthTexts()
  const text = (key: KeyIn<'codes.wealthOnboarding.clientClassification.confirmationScreen'>) =>
    t(`clientClassification.confirmationScreen.${key}`)
  const { toHome } = useWaysOn()
  const { isOrdinary, reference } = route.params
  return (
    <ReceiptPage
      title={text('title')}
      text={
        <>
          {`${text('subtitle')} `}
          <Text bold>{text(`clientClassification.${isOrdinary ? 'ordinary' : 'professional'}`)}</Text>
        </>
      }
      reference={reference}
      referenceLabel={text('txnRefNumber')}
      secondary={{ label: text('secondaryCTA'), onPress: () => finishJourney(NAVIGATOR_WEALTH_CPRARENEW) }}
      onDone={toHome}
    >
      <Text grey heighted align="center">
        {text('desc')}
      </Text>
    </ReceiptPage>
  )
}

export function ClientClassificationErrorScreen({
  route,
}: ScreenProps<typeof ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR>) {
  const t = useWealthTexts()
  const { toHome, toQuestionnaire } = useWaysOn()
  const label = t(toQuestionnaire ? 'next' : 'done')

  if (route.params.errorCode !== CLIENT_CLASSIFICATION_ERROR_CODES.PROFESSIONAL_DOC_REQUIRED)
    return (
      <WealthErrorView
        errorMessage={t('errors.weAreUnableToContinueHeader')}
        errorDetails={t('errors.weAreUnableToContinueDetails')}
        label={label}
        onPress={toHome}
      />
    )

  const part = (key: KeyIn<'codes.wealthOnboarding.clientClassification.errorScreen.additionalDocuments'>) =>
    t(`clientClassification.errorScreen.additionalDocuments.${key}`)
  const details = [
    t('clientClassification.errorScreen.professionalDesc'),
    `**${part('header.part1')}** ${part('header.part2')}`,
    `- ${part('point1.part1')} **${part('point1.part2')}**`,
    `- **${part('point2.part1')}** ${part('point2.part2')}`,
    `- **${part('point3.part1')}** ${part('point3.part2')}`,
  ]
  return (
    <WealthErrorView
      errorMessage={t('clientClassification.errorScreen.professionalHeader')}
      errorDetails={<Markdown>{details.join('\n\n')}</Markdown>}
      label={label}
      onPress={toQuestionnaire ?? toHome}
    />
  )
}
