import type { NotificationPermissionsStatus, NotificationResponse } from 'expo-notifications'
import { Platform } from 'react-native'
import { isAllowed, isUndecided, NotificationPermission, type PushPayload } from './pushTypes'

export { NotificationPermission, type PushPayload } from './pushTypes'

const library = () => import('expo-notifications')

function permissionOf({ granted, canAskAgain, ios }: NotificationPermissionsStatus) {
  const provisional = 3
  if (ios?.status === provisional) return NotificationPermission.PROVISIONAL
  if (granted) return NotificationPermission.AUTHORIZED
  return canAskAgain ? NotificationPermission.NOT_DETERMINED : NotificationPermission.DENIED
}

export const isNotificationPermissionEnabled = async () => isAllowed(await getPushPermission())
export const isPermissionPopupRequired = async () => isUndecided(await getPushPermission())

export const getPushPermission = async () => permissionOf(await (await library()).getPermissionsAsync())

/** Asks the customer to allow notifications; a phone that has its answer already does not ask again. */
export async function requestPushPermission() {
  const permission = permissionOf(await (await library()).requestPermissionsAsync())
  // An iPhone reports its token to the listeners once it has been asked for.
  if (Platform.OS === 'ios' && isAllowed(permission)) getPushToken().catch(() => undefined)
  return permission
}

/** The token under which the bank reaches this phone. */
export const getPushToken = async () => (await (await library()).getDevicePushTokenAsync()).data as string

/** Starts listening once the library is there; the answer ends it. */
function listen(start: (from: Awaited<ReturnType<typeof library>>) => { remove(): void }) {
  const subscription = library().then(start)
  return () => {
    subscription.then(({ remove }) => remove())
  }
}

/** Calls back with every token that the phone is given: the first after the customer allowed it, and each new one. */
export const onPushToken = (listener: (token: string) => void) =>
  listen(({ addPushTokenListener }) => addPushTokenListener(({ data }) => listener(data)))

/** What came with the message; the platforms keep it in different places. */
function payloadOf({ notification }: NotificationResponse): PushPayload {
  const { content, trigger } = notification.request
  const remote = trigger as { payload?: PushPayload; remoteMessage?: { data?: PushPayload } } | null
  return { ...content.data, ...remote?.payload, ...remote?.remoteMessage?.data }
}

/** Calls back for every message that is tapped, the one that started the app included. */
export const onPushTap = (listener: (payload: PushPayload) => void) =>
  listen((phone) => {
    phone.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    })
    const answered = new Set<string>()
    const answer = (response: NotificationResponse) => {
      const { identifier } = response.notification.request
      if (answered.has(identifier)) return
      answered.add(identifier)
      // Else the phone names it again after the app has restarted itself.
      phone.clearLastNotificationResponse()
      listener(payloadOf(response))
    }
    const first = phone.getLastNotificationResponse()
    if (first) answer(first)
    return phone.addNotificationResponseReceivedListener(answer)
  })
