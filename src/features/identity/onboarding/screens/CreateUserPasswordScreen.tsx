import { useTranslation } from 'react-i18next'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE } from '@/core/navigation/routeNames'
import { FirstPassword } from '@/features/applicant/credentials/FirstPassword'
import { erfOnBoardingCreateCredential } from '../state'

/** Has a back button, because the bank may refuse the user name only at this step. */
export default function CreateUserPasswordScreen() {
  const { t } = useTranslation()
  const { fireEfrAdjustEvent } = useEfrAnalytics()
  return (
    <Page title={t('codes.oza.efrOnboarding.userCredential.header')} progress={0.85}>
      <FirstPassword
        order={erfOnBoardingCreateCredential}
        onSubmit={() => fireEfrAdjustEvent(EfrAdjustEventNames.WPassword_completed)}
        onCreated={() => finishJourney(ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE)}
      />
    </Page>
  )
}
