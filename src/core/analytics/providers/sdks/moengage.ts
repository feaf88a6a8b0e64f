import { Platform } from 'react-native'
import MoEngage, { MoEInitConfig, MoEProperties, MoEPushConfig } from 'react-native-moengage'
import { onPushTap, type PushPayload } from '@/core/platform/push'
import type { MoEngageSdk } from '../moengage'

/** The app itself opens the links of messages that are tapped while it is open. */
const appOpensLinks = new MoEPushConfig(true)

export const moengage = (workspaceId: string): MoEngageSdk => ({
  start: () => MoEngage.initialize(workspaceId, new MoEInitConfig(appOpensLinks)),
  trackEvent(name, attributes) {
    const properties = new MoEProperties()
    for (const [key, value] of Object.entries(attributes)) if (value != null) properties.addAttribute(key, value)
    MoEngage.trackEvent(name, properties)
  },
  async setUniqueId(id) {
    // A customer who closed the app without signing out is still logged in here, and would be merged with the next one.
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
    // All messages that the system shows. On iOS they include those of MoEngage.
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
