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

/** Asks the customer to allow notifications; a phone that has its answer already does not ask again. */
export async function requestPushPermission() {
  const { getPermissionsAsync, requestPermissionsAsync } = await library()
  const answer = await openPhoneWindow(() => requestPermissionsAsync())
  const permission = permissionOf(answer ?? (await getPermissionsAsync()))
  // An iPhone reports its token to the listeners once it has been asked for.
  if (Platform.OS === 'ios' && isAllowed(permission)) getPushToken().catch(() => undefined)
  return permission
}

/** Android lists an app's messages by channel. The library puts those that name none into this one, "Miscellaneous". */
const CHANNEL = 'expo_notifications_fallback_notification_channel'

async function nameChannel() {
  const { AndroidImportance, setNotificationChannelAsync } = await library()
  const name = translate('platform.bankMessages')
  await setNotificationChannelAsync(CHANNEL, { name, importance: AndroidImportance.HIGH })
}

/** An iPhone without a network gives neither a token nor a refusal. */
const LONGEST = 15_000

async function askForToken(): Promise<string> {
  if (Platform.OS === 'android') await nameChannel()
  // Not by the library's own function: it keeps a request that has failed, and fails with it until the app is closed.
  return withTimeout(LONGEST, requireNativeModule('ExpoPushTokenManager').getDevicePushTokenAsync())
}

let asking: Promise<string> | undefined

/** The token under which the bank reaches this phone. An iPhone that is asked again meanwhile refuses the first to ask. */
export function getPushToken(): Promise<string> {
  asking ??= askForToken().finally(() => {
    asking = undefined
  })
  return asking
}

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

const FOLLOWED = 'followedMessages'

/**
 * Whether the message is tapped for the first time. Android names the one that started the app again whenever the app
 * starts itself anew or is opened from the list of recent ones, though it has been cleared.
 */
async function isNew(id: string) {
  const followed: string[] = JSON.parse((await AsyncStorage.getItem(FOLLOWED)) ?? '[]')
  if (followed.includes(id)) return false
  await AsyncStorage.setItem(FOLLOWED, JSON.stringify([id, ...followed].slice(0, 20)))
  return true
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
    const answer = async (response: NotificationResponse) => {
      const { identifier } = response.notification.request
      if (answered.has(identifier)) return
      answered.add(identifier)
      // Else an iPhone names it again after the app has restarted itself.
      phone.clearLastNotificationResponse()
      if (await isNew(identifier).catch(() => true)) listener(payloadOf(response))
    }
    const first = phone.getLastNotificationResponse()
    if (first) answer(first)
    return phone.addNotificationResponseReceivedListener(answer)
  })
