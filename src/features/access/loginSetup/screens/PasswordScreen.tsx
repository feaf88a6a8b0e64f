import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ROUTE_PRELOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOutcome } from '@/core/state/useOutcome'
import { PasswordStep } from '../components/PasswordStep'
import { clearAuthUser } from '../state'
import '../texts'

type Props = ScreenProps<{ username?: string }>

/** Asks for the password of the customer who was found by mobile number. */
export default function PasswordScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const check = useAppSelector((state) => state.loginsetup.auth.user)

  useOutcome(check, {
    onSuccess: () => {
      navigation.navigate(ROUTE_PRELOGIN_OTP)
      dispatch(clearAuthUser())
    },
  })

  return (
    <PasswordStep
      section="password"
      buttonText={t('lable.login')}
      request={{ username: route.params?.username ?? '' }}
    />
  )
}
