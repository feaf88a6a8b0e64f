import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import {
  ACCEPT_TERMS_AND_CONDITIONS_SCREEN,
  ROUTE_DEVICE_SETUP_INTRO,
  ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { PasswordStep } from '../components/PasswordStep'

type Props = ScreenProps<typeof ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD>

/** Asks for a new password. Leaves once the bank no longer requires one. */
export default function ReCreatePasswordScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const { loading, response } = useAppSelector((state) => state.loginsetup.auth.user)
  const hasAccepted = useAppSelector((state) => state.termsAndConditions.accepted)

  const goOn = useEffectEvent(() => {
    if (loading || response?.needsRecreatePW) return
    navigation.navigate(hasAccepted ? ROUTE_DEVICE_SETUP_INTRO : ACCEPT_TERMS_AND_CONDITIONS_SCREEN)
  })
  useEffect(() => goOn(), [response])

  return (
    <PasswordStep
      section="reCreatePassword"
      subTitles={['subTitle', 'subTitle2']}
      buttonText={t('lable.continue')}
      request={{ username: route.params?.username ?? '', needsRecreatePW: false }}
    />
  )
}
