import { Page } from '@/core/components'
import { ROUTE_LOANS_CREATE_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Username } from '@/features/access/registration/components/Username'
import { LoginMayExist } from '@/features/applicant/credentials/LoginMayExist'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function LoansCreateUserName({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  return (
    <Page
      title={lt('ntbLanding.userCredential.header')}
      progress={0.9}
      onBack={false}
      exitText={lt('ntbLanding.userCredential.later')}
    >
      <Username usernameInfo={<LoginMayExist />} onSuccess={() => navigation.navigate(ROUTE_LOANS_CREATE_PASSWORD)} />
    </Page>
  )
}
