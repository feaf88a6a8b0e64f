import { getAnalytics, logEvent, setUserProperties } from '@react-native-firebase/analytics'
import { getApp } from '@react-native-firebase/app'
import {
  getCrashlytics,
  log,
  recordError,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/crashlytics'
import { getPerformance, type HttpMethod, httpMetric, initializePerformance } from '@react-native-firebase/perf'
import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config'
import { buildConfig } from '@/core/config/buildConfig'
import type { PerformanceSdk } from '@/core/platform/httpMetric'
import type { CrashReportsSdk, GoogleAnalyticsSdk } from '../firebase'
import type { RemoteConfigSdk } from '../remoteConfig'

/** The service rejects longer names and other characters, which the label of a button may contain. */
const eventNameOf = (name: string) => name.replace(/\W/g, '').slice(0, 40)

export const googleAnalytics = (): GoogleAnalyticsSdk => ({
  logEvent: async (name, parameters) => logEvent(getAnalytics(), eventNameOf(name), parameters),
  setUserProperties: (properties) => setUserProperties(getAnalytics(), properties),
})

export const crashReports = (): CrashReportsSdk => ({
  async setCollectionEnabled(enabled) {
    await setCrashlyticsCollectionEnabled(getCrashlytics(), enabled)
  },
  async setUserId(id) {
    await setUserId(getCrashlytics(), id)
  },
  log: async (message) => log(getCrashlytics(), message),
  recordError: async (error) => recordError(getCrashlytics(), error),
})

/** The service's limit for the value of an attribute. */
const longestValue = 100
const nameOf = (name: string) => name.replaceAll('-', '_')
/** Adds the host to a request's path, because the service ignores metrics without one. */
const addressOf = (path: string) => (/^https?:/.test(path) ? path : `${buildConfig.API_URL}/${path.replace(/^\//, '')}`)

export const performance = (): PerformanceSdk => ({
  async setCollectionEnabled(enabled) {
    // Automatic instrumentation would report full URLs, including account numbers.
    initializePerformance(getApp(), { dataCollectionEnabled: enabled, instrumentationEnabled: false })
  },
  newHttpMetric(url, method) {
    const metric = httpMetric(getPerformance(), addressOf(url), method as HttpMethod)
    return {
      putAttribute: (name, value) => metric.putAttribute(nameOf(name), value.slice(0, longestValue)),
      setHttpResponseCode: (code) => metric.setHttpResponseCode(code),
      setResponseContentType: (type) => metric.setResponseContentType(type),
      start: async () => metric.start(),
      stop: async () => metric.stop(),
    }
  },
})

export const remoteConfig = (): RemoteConfigSdk => ({
  async fetchValues() {
    const config = getRemoteConfig()
    config.settings = { ...config.settings, minimumFetchIntervalMillis: 0 }
    await fetchAndActivate(config)
    return Object.fromEntries(Object.entries(getAll(config)).map(([key, value]) => [key, value.asString()]))
  },
})
