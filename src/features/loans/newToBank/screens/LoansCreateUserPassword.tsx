import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOANS_ACCOUNT_SUCCESS } from '@/core/navigation/routeNames'
import { FirstPassword } from '@/features/applicant/credentials/FirstPassword'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { createCredential } from '../state'

export default function LoansCreateUserPassword() {
  const lt = useLoanTranslation()
  return (
    <Page title={lt('ntbLanding.userCredential.header')} progress={0.9}>
      <FirstPassword order={createCredential} onCreated={() => finishJourney(ROUTE_LOANS_ACCOUNT_SUCCESS)} />
    </Page>
  )
}
