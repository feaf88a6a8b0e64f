import { Page, PageHeading } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Username } from '@/features/access/registration/components/Username'

export default function ETBChildOnboardCreateUserNameScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.username')
  return (
    <Page title={text('header')} progress={0.8} onBack={false} onExit={backToDashboard} exitText={text('later')}>
      <Username
        disableHeading
        usernameInfo={<PageHeading heading={text('title')} intro={text('later')} />}
        inputLabelText={text('inputLabelText')}
        onSuccess={() => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD)}
      />
    </Page>
  )
}
