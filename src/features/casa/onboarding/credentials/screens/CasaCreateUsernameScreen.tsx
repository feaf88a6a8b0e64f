import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ROUTE_CASA_ONBOARDING_CREATE_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Username } from '@/features/access/registration/components/Username'
import { CheckUserType } from '@/features/access/registration/state'
import { finishLater } from '@/features/applicant/credentials/finishLater'
import { LoginMayExist } from '@/features/applicant/credentials/LoginMayExist'
import { customerMoreInfoSelector } from '../../customerRecord'
import { employmentInfoSelector } from '../../employment/state'
import { backToHomeScreen } from '../../navigation'
import { useStep } from '../../useStep'

export default function CasaCreateUsernameScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { accountCreated } = useAppSelector(customerMoreInfoSelector)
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
      exitText={finishLater(t, accountCreated.accountNo)}
    >
      <Username
        checkUserType={CheckUserType.CASA}
        usernameInfo={<LoginMayExist />}
        onSuccess={() => navigation.navigate(ROUTE_CASA_ONBOARDING_CREATE_PASSWORD)}
      />
    </Page>
  )
}
