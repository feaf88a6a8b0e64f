import type { NavigationAction } from '@react-navigation/native'
import { recordFailure } from '@/core/analytics/providers/firebase'
import { buildConfig } from '@/core/config/buildConfig'
import { Env } from '@/core/state/appActions'

/** Handles a navigation to an unknown route: a development build throws an error, a release reports it. */
export function reportUnhandled({ type, payload }: NavigationAction) {
  const { name } = (payload ?? {}) as { name?: string }
  if (!name) return
  const problem = new Error(
    `${type} to ${name} leads nowhere: no journey declares it, or not for this side of the sign-in.`,
  )
  if (buildConfig.ENV_NAME !== Env.DEV) return void recordFailure(problem).catch(() => undefined)
  // Asynchronously, so that no caller catches it.
  setTimeout(() => {
    throw problem
  })
}
