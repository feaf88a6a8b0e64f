import { Platform } from 'react-native'
import MoEngage, { MoEInitConfig, MoEProperties, MoEPushConfig } from 'react-native-moengage'
import { onPushTap, type PushPayload } from '@/core/platform/push'
import type { MoEngageSdk } from '../moengage'

/** Leaves the links of messages that are tapped while the app is open to the app. */
const leavesLinks = new MoEPushConfig(true)

export const moengage = (workspaceId: string): MoEngageSdk => ({
  start: () => MoEngage.initialize(workspaceId, new MoEInitConfig(leavesLinks)),
  trackEvent(name, attributes) {
    const properties = new MoEProperties()
    for (const [key, value] of Object.entries(attributes)) if (value != null) properties.addAttribute(key, value)
    MoEngage.trackEvent(name, properties)
  },
  async setUniqueId(id) {
    // Whoever has closed the app in place of signing out is still known to it, and would become the next customer.
    const known = Object.values((await MoEngage.getUserIdentities()) ?? {})
    if (known.some((one) => one !== id)) MoEngage.logout()
    MoEngage.identifyUser(id)
  },
  logout: () => MoEngage.logout(),
  setUserAttribute: (name, value) => MoEngage.setUserAttribute(name, value),
  passPushToken: (token) => MoEngage.passFcmPushToken(token),
  registerForPush: () => MoEngage.registerForPush(),
  showInApp: () => MoEngage.showInApp(),
  onPushClicked(listener) {
    // Every message that the phone shows by itself, on an iPhone those of MoEngage too.
    onPushTap(listener)
    if (Platform.OS !== 'android') return
    MoEngage.setEventListener('pushClicked', ({ data }) => {
      // Otherwise the SDK has opened the link already.
      if (data.selfHandledPushRedirection) listener(data.payload as unknown as PushPayload)
    })
  },
  onInAppCampaignClicked(listener) {
    MoEngage.setEventListener('inAppCampaignClicked', (click) => {
      const { action } = click as unknown as { action: { navigationUrl?: string } }
      listener({ navigation: { url: action.navigationUrl } })
    })
  },
})
