import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_ONBOARDING_CREATE_PASSWORD, ROUTE_CASA_ONBOARDING_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Username } from '@/features/access/registration/components/Username'
import { FirstPassword } from '@/features/applicant/credentials/FirstPassword'
import { employmentInfoSelector } from '../employment/state'
import { backToHomeScreen } from '../navigation'
import { createUsernamePassword } from '../state'
import { useStep } from '../useStep'
import { CheckUserType } from '@/features/access/registration/state'
import '@/features/access/registration/texts'

export function CasaCreateUsernameScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { isGoldEligible } = useAppSelector(employmentInfoSelector)
  useStep('SignUp', 'CreateLoginDetails', {
    adjustEventName: 'ZUsername_password_loaded',
    adjustVelmoraEventName: isGoldEligible ? 'Step_24_1_Gold_Create_Credentials' : 'Step_24_Create_Credentials',
    gaEventName: 'CASA_SignUp_CreateLogin_PageLoaded',
  })
  return (
    <Page
      title={t('signup.headerText')}
      progress={0.93}
      onBack={false}
      onExit={backToHomeScreen}
      exitText={t('codes.casa.onboarding.leaving.account')}
    >
      <Username
        checkUserType={CheckUserType.CASA}
        onSuccess={() => navigation.navigate(ROUTE_CASA_ONBOARDING_CREATE_PASSWORD)}
      />
    </Page>
  )
}

export function CasaCreatePasswordScreen() {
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
