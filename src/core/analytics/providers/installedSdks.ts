import type { Service } from './vendor'

/**
 * The vendors' SDKs that are part of this build: a function that takes the service's identifier and returns an object
 * with the calls that the service's file in this folder names (`AdjustSdk`, `MoEngageSdk` …).
 *
 *   adjust: (appToken) => require('./sdks/adjust').makeAdjust(appToken)
 */
export const installedSdks: Partial<Record<Service, (identifier: string) => object>> = {}
