import { buildConfig } from '@/core/config/buildConfig'
import { isAllowed, isUndecided, NotificationPermission, type PushPayload } from './pushTypes'

export { NotificationPermission, type PushPayload } from './pushTypes'

/**
 * Push messages in a browser, for development: the sandbox bank sends them as an event stream, and each is shown as a
 * card that can be tapped.
 */
type Message = { title: string; body: string; data: PushPayload }

const answers: Record<BrowserPermission, NotificationPermission> = {
  granted: NotificationPermission.AUTHORIZED,
  denied: NotificationPermission.DENIED,
  default: NotificationPermission.NOT_DETERMINED,
}
type BrowserPermission = 'granted' | 'denied' | 'default'

export const isNotificationPermissionEnabled = async () => isAllowed(await getPushPermission())
export const isPermissionPopupRequired = async () => isUndecided(await getPushPermission())
export const getPushPermission = async () => answers[Notification.permission]
export const requestPushPermission = async () => answers[await Notification.requestPermission()]

const key = 'pushToken'

export async function getPushToken() {
  const token = localStorage.getItem(key) ?? `browser-${crypto.randomUUID()}`
  localStorage.setItem(key, token)
  return token
}

/** A browser's token never changes. */
export const onPushToken = (_listener: (token: string) => void) => () => undefined

export function onPushTap(listener: (payload: PushPayload) => void) {
  let stream: EventSource | undefined
  getPushToken().then((token) => {
    stream = new EventSource(`${new URL(buildConfig.API_URL).origin}/push?token=${token}`)
    stream.onmessage = ({ data }) => {
      const message: Message = JSON.parse(data)
      if (Notification.permission === 'granted') showCard(message, listener)
    }
  })
  return () => stream?.close()
}

function showCard({ title, body, data }: Message, listener: (payload: PushPayload) => void) {
  const card = document.createElement('button')
  card.textContent = `${title}\n${body}`
  card.style.cssText = `position:fixed; inset:12px 12px auto; z-index:9999; padding:16px; border:0; border-radius:16px;
    background:#fff; color:#111; box-shadow:0 8px 32px #0004; font:14px/20px system-ui; white-space:pre-line;
    text-align:start; cursor:pointer`
  card.onclick = () => {
    card.remove()
    listener(data)
  }
  document.body.append(card)
  setTimeout(() => card.remove(), 8000)
}
