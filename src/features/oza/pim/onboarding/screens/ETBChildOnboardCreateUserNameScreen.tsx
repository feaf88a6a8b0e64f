import { Page, PageHeading } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Username } from '@/features/access/registration/components/Username'
import '../texts'

const stay = () => {}

export default function ETBChildOnboardCreateUserNameScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.username')
  // The account is open by now: a slip of the finger must not leave it without a login.
  useBackKey(stay)
  return (
    <Page title={text('header')} progress={0.8} onBack={false}>
      <Username
        disableHeading
        usernameInfo={<PageHeading heading={text('title')} />}
        inputLabelText={text('inputLabelText')}
        onSuccess={() => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD)}
      />
    </Page>
  )
}
