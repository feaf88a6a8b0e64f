import { buildConfig } from '@/core/config/buildConfig'
import { Env } from '@/core/state/appActions'
import { installedSdks } from './installedSdks'

export type Service =
  | 'adjust'
  | 'appDynamics'
  | 'appsflyer'
  | 'crashReports'
  | 'googleAnalytics'
  | 'moengage'
  | 'performance'
  | 'remoteConfig'

/** A call to a service without an SDK, or an error of a service. */
type RecordedCall = { service: Service; call: string; values: unknown[] }

const maxRecords = 500
/** The recorded calls to services without an SDK, the oldest first. Empty in a release. */
export const told: RecordedCall[] = []

export function tell(service: Service, call: string, ...values: unknown[]) {
  if (buildConfig.ENV_NAME === Env.PROD) return
  told.push({ service, call, values })
  if (told.length > maxRecords) told.shift()
}

type Method = (...values: unknown[]) => unknown

/** Catches all errors of a service. They are logged for developers, and don't affect the customer's journey. */
export function guarded<Part extends object>(service: Service, part: () => Partial<Part>): Part {
  const fail = (error: unknown) => {
    tell(service, 'failed', String(error))
    if (buildConfig.ENV_NAME === Env.DEV) console.warn(`${service}: ${error}`)
  }
  const guard =
    (name: string): Method =>
    (...values) => {
      try {
        const target = part()
        const method = Reflect.get(target, name) as Method | undefined
        const result = method ? method.apply(target, values) : tell(service, name, ...values)
        return result instanceof Promise ? result.catch(fail) : result
      } catch (error) {
        return fail(error)
      }
    }
  return new Proxy({} as Part, { get: (_part, name) => guard(String(name)) })
}

/**
 * The SDK of a service, created on first use. Without an SDK, or without the service's identifier in the settings, its
 * calls are recorded in `told`. `standIn` has those that need a return value, or whose arguments must not be recorded.
 */
export function vendorSdk<Sdk extends object>(
  service: Service,
  { identifier = 'none', ...standIn }: Partial<Sdk> & { identifier?: string } = {} as Partial<Sdk>,
): Sdk {
  let sdk: Partial<Sdk> | undefined
  const create = () => (identifier ? installedSdks[service]?.(identifier) : undefined) as Sdk | undefined
  return guarded<Sdk>(service, () => (sdk ??= create() ?? (standIn as Partial<Sdk>)))
}
