import { useTranslation } from 'react-i18next'
import {
  ROUTE_LOGIN_SETUP_PASSWORD,
  ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD,
  ROUTE_PRELOGIN_OTP,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { maskMobile } from '@/core/utils/masks'
import { PasswordStep } from '../components/PasswordStep'

type Props = ScreenProps<typeof ROUTE_LOGIN_SETUP_PASSWORD>

/** Asks for the password of the customer with that mobile number. */
export default function PasswordScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const { username = '' } = route.params
  const openCodeStep = () =>
    navigation.navigate(ROUTE_PRELOGIN_OTP, {
      otpConfig: {
        apiPayload: { identifier: username, mobileNumber: maskMobile(`971${username}`) },
        onSuccessHandler: () => navigation.replace(ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD, { username }),
      },
    })
  return (
    <PasswordStep onAccepted={openCodeStep} section="password" buttonText={t('lable.login')} request={{ username }} />
  )
}
