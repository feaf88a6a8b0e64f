import { buildConfig } from '@/core/config/buildConfig'
import { Env } from '@/core/state/appActions'

/** "https://host:port" of a web address. One with a user name before its host has none. */
export const originOf = (url: string) =>
  /^(https?:\/\/[a-z0-9.-]+(?::\d+)?)(?:[/?#]|$)/.exec(url.toLowerCase())?.[1]?.replace(/^(https:.*):443$/, '$1')

/** Whether an address lies at the origin of one of `origins`. Only the sandbox's pages come without encryption. */
export function isAllowed(url: string, origins: readonly string[]) {
  const origin = originOf(url)
  if (!origin || (origin.startsWith('http:') && buildConfig.ENV_NAME !== Env.DEV)) return false
  return origins.some((allowed) => originOf(allowed) === origin)
}
