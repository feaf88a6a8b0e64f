import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_ONBOARDING_SUCCESS } from '@/core/navigation/routeNames'
import { FirstPassword } from '@/features/applicant/credentials/FirstPassword'
import { createUsernamePassword } from '../../state'
import { useStep } from '../../useStep'

export default function CasaCreatePasswordScreen() {
  const { t } = useTranslation()
  const { logAnalyticEvents } = useStep('SignUp', 'CreateLoginDetails', {
    gaEventName: 'CASA_SignUp_CreateLogin_CreatePassword',
  })
  const finish = () => {
    logAnalyticEvents(
      { adjustEventName: 'ZUsername_password_completed', gaEventName: 'CASA_SignUp_Success_ServerResponse' },
      { ScreenName: 'Success' },
    )
    finishJourney(ROUTE_CASA_ONBOARDING_SUCCESS)
  }
  return (
    <Page title={t('signup.headerText')} progress={0.97}>
      <FirstPassword
        order={createUsernamePassword}
        onSubmit={() => logAnalyticEvents({ gaEventName: 'CASA_SignUp_CreateLogin_Submit' })}
        onCreated={finish}
      />
    </Page>
  )
}
