import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, LabelledSwitch, Page, ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { deregisterNotification, registerForNotification } from '@/core/device/pushRegistration'
import { ROUTE_APP_NOTIFICATION_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import {
  getPushPermission,
  isNotificationPermissionEnabled,
  NotificationPermission,
  requestPushPermission,
} from '@/core/platform/push'
import { useOnResume } from '@/core/session/useResumeCount'
import { useSession } from '@/core/session/useSession'
import { firebaseTokenListener } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'

/** Asks for permission first, because the app only appears in the phone's settings after that. */
async function mayNotify() {
  if ((await getPushPermission()) === NotificationPermission.NOT_DETERMINED) await requestPushPermission()
  return isNotificationPermissionEnabled()
}

export default function AppNotificationSettingsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { deviceIdRegisteredForPushNotify } = useSession().sessionInfo
  const pushToken = useAppSelector((state) => state.app.setup.pushToken)
  const registration = useAppSelector((state) => state.notification.register)
  const [earlier] = useState(registration)
  const [isAllowed, setIsAllowed] = useState<boolean>()
  useOnMount(() => void mayNotify().then(setIsAllowed, () => setIsAllowed(false)))
  // The page sends the customer to the phone's settings.
  useOnResume(() => void isNotificationPermissionEnabled().then(setIsAllowed, () => undefined))

  const turningOff = useOrder(deregisterNotification, {
    lost: { navTo: ROUTE_APP_NOTIFICATION_LIST, btnText: t('notification.headerTitle') },
  })

  // A workflow registers the phone's token in the background. This shows its failures, except those from before this
  // visit.
  const showRegistrationError = useEffectEvent(() => {
    if (registration !== earlier && registration.error) errorFloatingMessage(dispatch, t('notification.failed'), true)
  })
  useEffect(() => showRegistrationError(), [registration])
  const turnOn = () =>
    dispatch(Platform.OS === 'ios' && pushToken ? registerForNotification(pushToken) : firebaseTokenListener())

  const title = t('notification.headerTitle')
  if (isAllowed === false)
    return (
      <ResultPage
        variant="info"
        header={<PageHeader title={title} />}
        title={t('notification.heading')}
        text={t('notification.subHeading')}
        action={{ label: t('notification.btnText'), onPress: navigation.goBack }}
      />
    )
  return (
    <Page title={title} intro={t('notification.intro')}>
      <LabelledSwitch
        label={t('notification.allowNotification')}
        isSwitchOn={Boolean(deviceIdRegisteredForPushNotify)}
        disabled={!isAllowed || registration.loading || turningOff.waiting}
        handleSwitch={(isOn) => (isOn ? turnOn() : turningOff.send())}
      />
    </Page>
  )
}
