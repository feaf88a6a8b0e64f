import type { EventData, UserProperties } from '../types'
import { vendorSdk } from './vendor'

export type GoogleAnalyticsSdk = {
  logEvent(name: string, parameters: EventData): Promise<void>
  setUserProperties(properties: UserProperties): Promise<void>
}
export type CrashReportsSdk = {
  setCollectionEnabled(enabled: boolean): Promise<void>
  setUserId(id: string): Promise<void>
  log(message: string): Promise<void>
  recordError(error: Error): Promise<void>
}

const googleAnalytics = vendorSdk<GoogleAnalyticsSdk>('googleAnalytics')
const crashReports = vendorSdk<CrashReportsSdk>('crashReports')

export const logFirebaseEvent = async (name: string, parameters: EventData = {}) =>
  googleAnalytics.logEvent(name, parameters)
export const firebaseSetUserProperties = async (properties: UserProperties) =>
  googleAnalytics.setUserProperties(properties)

export const setCrashlyticsCollectionEnabled = async () => crashReports.setCollectionEnabled(true)
export const setCrashlyticsUserId = async (id: string) => crashReports.setUserId(id)

/** Reports a failure that the app has survived. */
export const recordFailure = async (message: string) => {
  await crashReports.log(message)
  await crashReports.recordError(new Error(message))
}
