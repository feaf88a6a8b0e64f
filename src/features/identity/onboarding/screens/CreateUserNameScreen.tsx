import { useTranslation } from 'react-i18next'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Username } from '@/features/access/registration/components/Username'
import { finishLater } from '@/features/applicant/credentials/finishLater'
import { LoginMayExist } from '@/features/applicant/credentials/LoginMayExist'

export default function CreateUserNameScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { fireEfrAdjustEvent } = useEfrAnalytics()
  const account = useAppSelector((state) => state.accountOnboarding.erfDeliveryDetailsReducer.response)
  const next = () => {
    fireEfrAdjustEvent(EfrAdjustEventNames.WUsername_completed)
    navigation.navigate(ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD)
  }
  return (
    <Page
      title={t('codes.oza.efrOnboarding.userCredential.header')}
      progress={0.85}
      onBack={false}
      onExit={backToDashboard}
      exitText={finishLater(t, account?.accountNo)}
    >
      <Username usernameInfo={<LoginMayExist />} onSuccess={next} />
    </Page>
  )
}
