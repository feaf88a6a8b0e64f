import { guarded, tell, vendorSdk } from '@/core/analytics/providers/vendor'

/** Measures one HTTP request for the performance monitoring. */
export type HttpMetric = {
  putAttribute(name: string, value: string): void
  setHttpResponseCode(code: number): void
  setResponseContentType(type: string): void
  start(): Promise<void>
  stop(): Promise<void>
}

export type PerformanceSdk = {
  setCollectionEnabled(enabled: boolean): Promise<void>
  newHttpMetric(url: string, method: string): HttpMetric
}

/** Without an SDK, the metric is recorded for developers. */
function recordedMetric(url: string, method: string): HttpMetric {
  const attributes: Record<string, string> = {}
  let started = 0
  let code = 0
  return {
    putAttribute: (name, value) => {
      attributes[name] = value
    },
    setHttpResponseCode: (value) => {
      code = value
    },
    setResponseContentType: () => undefined,
    start: async () => {
      started = Date.now()
    },
    stop: async () => tell('performance', 'request', { method, url, code, ms: Date.now() - started, attributes }),
  }
}

const performance = vendorSdk<PerformanceSdk>('performance', { newHttpMetric: recordedMetric })

export const setFirebasePerformaceEnabled = async () => performance.setCollectionEnabled(true)

export function createNewHttpTracing(url: string, method: string): HttpMetric {
  const metric = performance.newHttpMetric(url, method)
  return guarded('performance', () => metric)
}
