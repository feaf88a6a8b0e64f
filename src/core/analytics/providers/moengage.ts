import { buildConfig } from '@/core/config/buildConfig'
import { onPushTap, type PushPayload } from '@/core/platform/push'
import type { EventData } from '../types'
import { tell, vendorSdk } from './vendor'

type InAppClick = { navigation?: { url?: string } }

export type MoEngageSdk = {
  start(): void
  trackEvent(name: string, attributes: EventData): void
  setUniqueId(id: string): Promise<void>
  logout(): void
  setUserAttribute(name: string, value: string): void
  passPushToken(token: string): void
  registerForPush(): void
  showInApp(): void
  onPushClicked(listener: (payload: PushPayload) => void): void
  onInAppCampaignClicked(listener: (event: InAppClick) => void): void
}

export const moengage = vendorSdk<MoEngageSdk>('moengage', {
  identifier: buildConfig.MOENGAGE_API_ID,
  passPushToken: () => tell('moengage', 'passPushToken'),
  // Taps on messages that the bank sends itself are handled without MoEngage, too.
  onPushClicked: (listener) => {
    onPushTap(listener)
  },
})

export const logMoEngageEvent = async (name: string, data: EventData) => moengage.trackEvent(name, data)
export const passTokenToSdk = (token: string) => moengage.passPushToken(token)
export const registerForIOSMoengagePush = () => moengage.registerForPush()
export const moengageLogin = async (id: string) => moengage.setUniqueId(id)
export const moengageLogout = () => moengage.logout()
export const moengageSetUserAttribute = (attributes: Record<string, string>) => {
  for (const [name, value] of Object.entries(attributes)) moengage.setUserAttribute(name, value)
}
/** Shows the pending in-app campaigns. */
export const showInAppMessages = () => moengage.showInApp()
