import { Text } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_WEALTH_CPRARENEW,
  type ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useWaysOn } from '../useWaysOn'

export default function ClientClassificationConfirmationScreen({
  route,
}: ScreenProps<typeof ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION>) {
  const t = useTexts('codes.wealthOnboarding')
  const text = (key: KeyIn<'codes.wealthOnboarding.clientClassification.confirmationScreen'>) =>
    t(`clientClassification.confirmationScreen.${key}`)
  const { toHome, toQuestionnaire } = useWaysOn()
  const { isOrdinary, reference } = route.params
  const renew = { label: text('secondaryCTA'), onPress: () => finishJourney(NAVIGATOR_WEALTH_CPRARENEW) }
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
      secondary={toQuestionnaire ? undefined : renew}
      doneLabel={toQuestionnaire && t('next')}
      onDone={toQuestionnaire ?? toHome}
    >
      <Text grey heighted align="center">
        {text('desc')}
      </Text>
    </ReceiptPage>
  )
}
