import { buildConfig } from '@/core/config/buildConfig'
import type { EventData } from '../types'
import { vendorSdk } from './vendor'

export type AppsFlyerSdk = {
  start(settings: { appId: string; isDebug: boolean }): Promise<void>
  logEvent(name: string, values: EventData): Promise<void>
}

const appsflyer = vendorSdk<AppsFlyerSdk>('appsflyer', { identifier: buildConfig.APPSFLYER_API_ID })

export const startAppsFlyer = async () => appsflyer.start({ appId: buildConfig.IOS_APP_ID, isDebug: false })
export const trackAppsflyerEvent = async (name: string, values: EventData = {}) => appsflyer.logEvent(name, values)
