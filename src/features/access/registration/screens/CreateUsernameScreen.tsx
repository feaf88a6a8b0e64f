import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_SET_PASSWORD, ROUTE_SIGNUP_USERNAME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardAuthType } from '../../shared/types'
import { Username } from '../components/Username'

const temporary: CardAuthType[] = [
  CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD,
  CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD_CIF_ACC,
]

type Props = ScreenProps<typeof ROUTE_SIGNUP_USERNAME>

/** Asks an identified customer for a new user name. */
export default function CreateUsernameScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const type = route.params?.type ?? CardAuthType.SIGN_UP
  return (
    <Page
      title={t(temporary.includes(type) ? 'tmpUser.ATM.header' : 'signup.headerText')}
      progress={0.6}
      // The code of the previous step is used up, so going back leaves the registration.
      onBack={false}
      onExit={() => finishJourney()}
    >
      <Username onSuccess={() => navigation.navigate(ROUTE_SET_PASSWORD, { type })} />
    </Page>
  )
}
