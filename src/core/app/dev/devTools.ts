import { remoteValues } from '@/core/analytics/providers/remoteConfig'
import { told } from '@/core/analytics/providers/vendor'
import * as navigation from '@/core/navigation/navigationService'
import { store } from '../store'

/** What scripts and the browser's console may use to drive a development build. */
export type DevTools = typeof devTools

const devTools = {
  store,
  ...navigation,
  /** What the analytics, marketing and monitoring services would have been told. */
  told,
  /** The remote configuration: `devTools.remoteValues.force_update_required = 'true'`. */
  remoteValues,
  /** Opens a route by the name of its constant or by its value. */
  open: async (route: string, params?: navigation.Params) => {
    const names: Record<string, string> = await import('@/core/navigation/routeNames')
    navigation.navigate(names[route] ?? route, params)
  },
}

export const installDevTools = () => Object.assign(globalThis, { devTools })
