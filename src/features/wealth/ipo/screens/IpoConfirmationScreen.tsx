import { useFeedback } from '@/core/feedback/useFeedback'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_IPO_SUBSCRIPTION_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { IPO_FEEDBACK_ID } from '../ipoConstants'

export default function IpoConfirmationScreen({ route }: ScreenProps<typeof ROUTE_IPO_SUBSCRIPTION_CONFIRMATION>) {
  const w = useTexts('codes.wealthOnboarding.ipoSubscription')
  useFeedback(IPO_FEEDBACK_ID)
  return (
    <ReceiptPage
      {...route.params}
      title={w('confirmation.title')}
      text={w('confirmation.text')}
      onDone={backToDashboard}
      shareable
    />
  )
}
