import { InfoMessageRow } from '@/core/components'
import { useFeedback } from '@/core/feedback/useFeedback'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { useAppSelector } from '@/core/state/useAppSelector'
import { WealthErrorView } from '../../shared/WealthErrorView'
import { useWealthTexts } from '../../shared/useWealthTexts'
import '../texts'
import { useIsPrivate } from '../useLoanStep'

export default function SecureLoanConfirmationScreen() {
  const w = useWealthTexts('investment.secureLoanConfirmation')
  const facility = useAppSelector((state) => state.wealthLombard.secureLoanFacility.response)
  const limit = w(useIsPrivate() ? 'pvtLimit' : 'goldLimit')
  useFeedback(facility?.status === 'success' && 'wealthSecureLoanFacilityFeedback')
  if (!facility) return <WealthErrorView label={w('done')} onPress={backToDashboard} />
  return (
    <ReceiptPage
      title={w('congratulations')}
      text={w('desc1')}
      reference={facility.data?.txnReference}
      referenceLabel={w('description1')}
      summary={{ rows: [{ label: w('preapprovedLimit'), value: limit, strong: true }] }}
      doneLabel={w('done')}
      onDone={backToDashboard}
    >
      <InfoMessageRow infoMessage={w('rmContact')} />
    </ReceiptPage>
  )
}
