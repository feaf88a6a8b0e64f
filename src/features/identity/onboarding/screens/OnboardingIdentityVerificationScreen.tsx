import { useTranslation } from 'react-i18next'
import { ListRow, Page } from '@/core/components'
import { CameraIcon } from '@/core/components/icons/drawings'
import { ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function OnboardingIdentityVerificationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <Page
      title={t('codes.oza.efrOnboarding.identityVerification.header')}
      progress={0.6}
      intro={t('codes.oza.efrOnboarding.identityVerification.subHeader')}
    >
      <ListRow
        icon={<CameraIcon />}
        title={t('codes.oza.efrOnboarding.identityVerification.takeSelfie')}
        text={t('codes.oza.efrOnboarding.identityVerification.selfieInfo')}
        onPress={() => navigation.navigate(ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS)}
      />
    </Page>
  )
}
