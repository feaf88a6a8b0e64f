import { buildConfig } from '@/core/config/buildConfig'
import { Env } from '@/core/state/appActions'

/** The origin of a URL: "https://host:port". Undefined if the URL has a user name before its host. */
export const originOf = (url: string) =>
  /^(https?:\/\/[a-z0-9.-]+(?::\d+)?)(?:[/?#]|$)/.exec(url.toLowerCase())?.[1]?.replace(/^(https:.*):443$/, '$1')

/** Whether a URL has the same origin as one of `origins`. Only the sandbox's pages may be unencrypted. */
export function isAllowed(url: string, origins: readonly string[]) {
  const origin = originOf(url)
  if (!origin || (origin.startsWith('http:') && buildConfig.ENV_NAME !== Env.DEV)) return false
  return origins.some((allowed) => originOf(allowed) === origin)
}
