import { Page, PageHeading } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useBlockLeaving } from '@/core/navigation/leaveGuard'
import { Username } from '@/features/access/registration/components/Username'

export default function ETBChildOnboardCreateUserNameScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.username')
  // The account is open, and the login can only be created now. So neither an accidental press nor a notification may
  // leave the journey before its last page.
  useBlockLeaving(true)
  return (
    <Page title={text('header')} progress={0.8} onBack={false}>
      <Username
        disableHeading
        usernameInfo={<PageHeading heading={text('title')} intro={text('later')} />}
        inputLabelText={text('inputLabelText')}
        onSuccess={() => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD)}
      />
    </Page>
  )
}
