import { handleInAppDeepLink, openIncomingLink } from '@/core/navigation/linking'
import type { PushPayload } from '@/core/platform/push'
import { moengage } from './providers/moengage'

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/** Android and iOS messages carry their link in different places. */
const linkOf = ({ gcm_webUrl, app_extra }: PushPayload) =>
  textOf(gcm_webUrl) || textOf((app_extra as PushPayload | undefined)?.moe_deeplink)

/** Opens the link of a tapped message, now or after the sign-in. */
function openPushLink(payload: PushPayload) {
  const link = linkOf(payload)
  if (link) openIncomingLink(link)
}

export const moengageListener = () => moengage.onPushClicked(openPushLink)
export const inAppNotificationListener = () => moengage.onInAppCampaignClicked(handleInAppDeepLink)

let isStarted = false

/** Runs only once, although the app mounts again after maintenance: a second listener would open each link twice. */
export function initializeMoEngage() {
  if (isStarted) return
  isStarted = true
  moengage.start()
  moengageListener()
  inAppNotificationListener()
}
