import type { Service } from './vendor'

type Sdks = Partial<Record<Service, (identifier: string) => object>>

// In a build without the service's identifier each of these files is empty.
const adjust = (): Sdks => require('./sdks/adjust')
const appsflyer = (): Sdks => require('./sdks/appsflyer')
const firebase = (): Sdks => require('./sdks/firebase')
const moengage = (): Sdks => require('./sdks/moengage')

/** Creates the SDK of a service. Its interface is in the service's file in this folder (`AdjustSdk` …). */
export const installedSdks: Partial<Record<Service, (identifier: string) => object | undefined>> = {
  adjust: (appToken) => adjust().adjust?.(appToken),
  appsflyer: (devKey) => appsflyer().appsflyer?.(devKey),
  crashReports: () => firebase().crashReports?.(''),
  googleAnalytics: () => firebase().googleAnalytics?.(''),
  moengage: (workspaceId) => moengage().moengage?.(workspaceId),
  performance: () => firebase().performance?.(''),
  remoteConfig: () => firebase().remoteConfig?.(''),
}
