import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ROUTE_PRELOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { PasswordStep } from '../components/PasswordStep'
import { clearAuthUser } from '../state'
import '../texts'

type Props = ScreenProps<{ username?: string }>

/** Asks for the password of the customer who was found by mobile number. */
export default function PasswordScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const response = useAppSelector((state) => state.loginsetup.auth.user.response)

  const goOn = useEffectEvent(() => {
    navigation.navigate(ROUTE_PRELOGIN_OTP)
    dispatch(clearAuthUser())
  })
  useEffect(() => {
    if (response) goOn()
  }, [response])

  return (
    <PasswordStep
      section="password"
      buttonText={t('lable.login')}
      request={{ username: route.params?.username ?? '' }}
    />
  )
}
