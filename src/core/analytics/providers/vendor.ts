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

/** A call that a service would have had, or a failure of one. */
type Told = { service: Service; call: string; values: unknown[] }

const kept = 500
/** What the services were told while no SDK was there for them, oldest first. Empty in a release. */
export const told: Told[] = []

export function tell(service: Service, call: string, ...values: unknown[]) {
  if (buildConfig.ENV_NAME === Env.PROD) return
  told.push({ service, call, values })
  if (told.length > kept) told.shift()
}

type Method = (...values: unknown[]) => unknown

/** Makes a failing call answer nothing: a developer hears of it, the customer's journey does not. */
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
        const answer = method ? method.apply(target, values) : tell(service, name, ...values)
        return answer instanceof Promise ? answer.catch(fail) : answer
      } catch (error) {
        return fail(error)
      }
    }
  return new Proxy({} as Part, { get: (_part, name) => guard(String(name)) })
}

/**
 * The SDK of a service, made when it is first used. Without an SDK, or without the service's identifier in the
 * settings, its calls are kept in `told`; `standIn` holds those that must answer or whose values are not to be kept.
 */
export function vendorSdk<Sdk extends object>(
  service: Service,
  { identifier = 'none', ...standIn }: Partial<Sdk> & { identifier?: string } = {} as Partial<Sdk>,
): Sdk {
  let sdk: Partial<Sdk> | undefined
  const make = () => (identifier ? installedSdks[service]?.(identifier) : undefined) as Sdk | undefined
  return guarded<Sdk>(service, () => (sdk ??= make() ?? (standIn as Partial<Sdk>)))
}
