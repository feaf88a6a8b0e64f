import { useTranslation } from 'react-i18next'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Username } from '@/features/access/registration/components/Username'
import '../texts'

export default function CreateUserNameScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { fireEfrAdjustEvent } = useEfrAnalytics()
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
      exitText={t('codes.oza.efrOnboarding.userCredential.leaving')}
    >
      <Username onSuccess={next} />
    </Page>
  )
}
