import * as navigation from '@/core/navigation/navigationService'
import { store } from '../store'

/** What scripts and the browser's console may use to drive a development build. */
export type DevTools = typeof devTools

const devTools = {
  store,
  ...navigation,
  /** Opens a route by the name of its constant or by its value. */
  open: async (route: string, params?: navigation.Params) => {
    const names: Record<string, string> = await import('@/core/navigation/routeNames')
    navigation.navigate(names[route] ?? route, params)
  },
}

export const installDevTools = () => Object.assign(globalThis, { devTools })
