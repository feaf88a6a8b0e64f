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

/**
 * Reports a failure that the app has survived. Pass a caught error on as it is: its stack says where the app failed.
 * `what` is added to the log.
 */
export const recordFailure = async (failure: unknown, what = 'Failure') => {
  const error = failure instanceof Error ? failure : new Error(String(failure))
  await crashReports.log(`${what}: ${error.message}`)
  await crashReports.recordError(error)
}
