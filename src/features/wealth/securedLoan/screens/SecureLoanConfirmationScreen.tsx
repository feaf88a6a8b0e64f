import { InfoMessageRow } from '@/core/components'
import { useFeedback } from '@/core/feedback/useFeedback'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_SECURE_LOAN_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useIsPrivate } from '../useLoanStep'

export default function SecureLoanConfirmationScreen({ route }: ScreenProps<typeof ROUTE_SECURE_LOAN_CONFIRMATION>) {
  const w = useTexts('codes.wealthOnboarding.investment.secureLoanConfirmation')
  const { status, data } = route.params.facility
  const limit = w(useIsPrivate() ? 'pvtLimit' : 'goldLimit')
  useFeedback(status === 'success' && 'wealthSecureLoanFacilityFeedback', undefined, { evenAfterLeaving: true })
  return (
    <ReceiptPage
      title={w('congratulations')}
      text={w('desc1')}
      reference={data?.txnReference}
      referenceLabel={w('description1')}
      summary={{ rows: [{ label: w('preapprovedLimit'), value: limit, strong: true }] }}
      doneLabel={w('done')}
      onDone={backToDashboard}
    >
      <InfoMessageRow infoMessage={w('rmContact')} />
    </ReceiptPage>
  )
}
