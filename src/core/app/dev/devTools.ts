import { remoteValues } from '@/core/analytics/providers/remoteConfig'
import { told } from '@/core/analytics/providers/vendor'
import { encrypt } from '@/core/crypto/encrypt'
import { completeSignIn, openIncomingLink } from '@/core/navigation/linking'
import * as navigation from '@/core/navigation/navigationService'
import type { CheckedRoute } from '@/core/navigation/screenProps'
import { requestPreAuthClear, requestSignInClear, selectSession } from '@/core/session/sessionActions'
import { sessionInfoOf } from '@/core/session/useSession'
import { signIn } from '@/features/access/signIn/state'
import { store } from '../store'

/** Functions for scripts and the browser's console, in development builds. */
export type DevTools = typeof devTools

const devTools = {
  store,
  ...navigation,
  /** Opens a link in the same way as a tapped push message. */
  openIncomingLink,
  /** The events for the analytics, marketing and monitoring services. */
  told,
  /** The remote configuration: `devTools.remoteValues.force_update_required = 'true'`. */
  remoteValues,
  /** Opens a route by the name of its constant or by its value. */
  open: async (route: string, params?: object) => {
    const names: Record<string, string> = await import('@/core/navigation/routeNames')
    navigation.navigate((names[route] ?? route) as CheckedRoute, params)
  },
  /** Signs in a customer of the sandbox bank without the sign-in screens. */
  signInAs: (loginId: string, password = 'Velmora1!') => {
    const signedIn = new Promise<void>((resolve, reject) => {
      const unsubscribe = store.subscribe(() => {
        const { response, error } = store.getState().auth.signIn
        if (!response && !error) return
        unsubscribe()
        // Cleared first, or the open sign-in screen would handle the response, too.
        store.dispatch(requestSignInClear())
        if (!response?.authenticated) return reject(new Error(`Not signed in: ${JSON.stringify(error ?? response)}`))
        store.dispatch(requestPreAuthClear())
        store.dispatch(selectSession({ ...sessionInfoOf(response), identifier: encrypt(loginId) }))
        completeSignIn()
        // The home opens in the next task.
        setTimeout(resolve)
      })
    })
    store.dispatch(signIn.request({ loginId, password }))
    return signedIn
  },
}

export const installDevTools = () => Object.assign(globalThis, { devTools })
