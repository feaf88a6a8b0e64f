import { useTranslation } from 'react-i18next'
import { AppHeaderWithProgress, Layout } from '@/core/components'
import { ROUTE_SET_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardAuthType } from '../../types'
import { Username } from '../components/Username'
import '../texts'

const temporary: CardAuthType[] = [
  CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD,
  CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD_CIF_ACC,
]

type Props = ScreenProps<{ type?: CardAuthType }>

/** Lets somebody who has proved to be a customer choose a user name. */
export default function CreateUsernameScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const type = route.params?.type ?? CardAuthType.SIGN_UP
  return (
    <Layout.Scrollable
      header={
        <AppHeaderWithProgress
          hideLeft
          hideRight
          progress={0.6}
          headerText={t(temporary.includes(type) ? 'tmpUser.ATM.header' : 'signup.headerText')}
        />
      }
    >
      <Username onSuccess={() => navigation.navigate(ROUTE_SET_PASSWORD, { type })} />
    </Layout.Scrollable>
  )
}
