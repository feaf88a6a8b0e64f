import AsyncStorage from '@react-native-async-storage/async-storage'
import { requireNativeModule } from 'expo'
import type { NotificationPermissionsStatus, NotificationResponse } from 'expo-notifications'
import { Platform } from 'react-native'
import { translate } from '@/core/i18n/texts'
import { withTimeout } from '@/core/utils/withTimeout'
import { openPhoneWindow } from './phoneWindow'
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

/** Requests the permission for notifications. The system opens no dialog if the customer has already decided. */
export async function requestPushPermission() {
  const { getPermissionsAsync, requestPermissionsAsync } = await library()
  const result = await openPhoneWindow(() => requestPermissionsAsync())
  const permission = permissionOf(result ?? (await getPermissionsAsync()))
  // iOS reports the token to the listeners only after it has been requested.
  if (Platform.OS === 'ios' && isAllowed(permission)) getPushToken().catch(() => undefined)
  return permission
}

/** Android groups messages by channel. This is the library's default, which is named "Miscellaneous". */
const CHANNEL = 'expo_notifications_fallback_notification_channel'

async function nameChannel() {
  const { AndroidImportance, setNotificationChannelAsync } = await library()
  const name = translate('platform.bankMessages')
  await setNotificationChannelAsync(CHANNEL, { name, importance: AndroidImportance.HIGH })
}

/** Without a network, iOS returns neither a token nor an error. */
const TIMEOUT = 15_000

async function requestToken(): Promise<string> {
  if (Platform.OS === 'android') await nameChannel()
  // Not the library's own function: it caches a failed request, and then fails until the app is closed.
  return withTimeout(TIMEOUT, requireNativeModule('ExpoPushTokenManager').getDevicePushTokenAsync())
}

let pendingToken: Promise<string> | undefined

/** This phone's push token. Callers share a pending request, because on iOS a second one rejects the first. */
export function getPushToken(): Promise<string> {
  pendingToken ??= requestToken().finally(() => {
    pendingToken = undefined
  })
  return pendingToken
}

/** Subscribes when the library has loaded. Returns the unsubscribe function. */
function listen(start: (from: Awaited<ReturnType<typeof library>>) => { remove(): void }) {
  const subscription = library().then(start)
  return () => {
    subscription.then(({ remove }) => remove())
  }
}

/** Calls back with each push token: the first after the customer has allowed notifications, and every new one. */
export const onPushToken = (listener: (token: string) => void) =>
  listen(({ addPushTokenListener }) => addPushTokenListener(({ data }) => listener(data)))

/** The payload of a message, which the platforms store in different places. */
function payloadOf({ notification }: NotificationResponse): PushPayload {
  const { content, trigger } = notification.request
  const remote = trigger as { payload?: PushPayload; remoteMessage?: { data?: PushPayload } } | null
  return { ...content.data, ...remote?.payload, ...remote?.remoteMessage?.data }
}

const OPENED = 'followedMessages'

/**
 * Whether the message is tapped for the first time. Android reports the message that launched the app again when the
 * app restarts itself or is opened from the recent apps, even though the message was cleared.
 */
async function isNew(id: string) {
  const openedIds: string[] = JSON.parse((await AsyncStorage.getItem(OPENED)) ?? '[]')
  if (openedIds.includes(id)) return false
  await AsyncStorage.setItem(OPENED, JSON.stringify([id, ...openedIds].slice(0, 20)))
  return true
}

/** Calls back for every tapped message, including the one that launched the app. */
export const onPushTap = (listener: (payload: PushPayload) => void) =>
  listen((notifications) => {
    notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    })
    const handledIds = new Set<string>()
    const handle = async (response: NotificationResponse) => {
      const { identifier } = response.notification.request
      if (handledIds.has(identifier)) return
      handledIds.add(identifier)
      // Otherwise iOS reports it again after the app has restarted itself.
      notifications.clearLastNotificationResponse()
      if (await isNew(identifier).catch(() => true)) listener(payloadOf(response))
    }
    const launchResponse = notifications.getLastNotificationResponse()
    if (launchResponse) handle(launchResponse)
    return notifications.addNotificationResponseReceivedListener(handle)
  })
