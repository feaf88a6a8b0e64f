import { useTranslation } from 'react-i18next'
import { ROUTE_LOGIN_SETUP_PASSWORD, ROUTE_PRELOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PasswordStep } from '../components/PasswordStep'
import '../texts'

type Props = ScreenProps<typeof ROUTE_LOGIN_SETUP_PASSWORD>

/** Asks for the password of the customer who was found by mobile number. */
export default function PasswordScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  return (
    <PasswordStep
      onAccepted={() => navigation.navigate(ROUTE_PRELOGIN_OTP)}
      section="password"
      buttonText={t('lable.login')}
      request={{ username: route.params?.username ?? '' }}
    />
  )
}
