import { remoteValues } from '@/core/analytics/providers/remoteConfig'
import { told } from '@/core/analytics/providers/vendor'
import { encrypt } from '@/core/crypto/encrypt'
import { letIn, openIncomingLink } from '@/core/navigation/linking'
import * as navigation from '@/core/navigation/navigationService'
import type { CheckedRoute } from '@/core/navigation/screenProps'
import { requestPreAuthClear, requestSignInClear, selectSession } from '@/core/session/sessionActions'
import { sessionInfoOf } from '@/core/session/useSession'
import { signIn } from '@/features/access/signIn/state'
import { store } from '../store'

/** What scripts and the browser's console may use to drive a development build. */
export type DevTools = typeof devTools

const devTools = {
  store,
  ...navigation,
  /** What a tapped push message does with its link. */
  openIncomingLink,
  /** What the analytics, marketing and monitoring services would have been told. */
  told,
  /** The remote configuration: `devTools.remoteValues.force_update_required = 'true'`. */
  remoteValues,
  /** Opens a route by the name of its constant or by its value. */
  open: async (route: string, params?: object) => {
    const names: Record<string, string> = await import('@/core/navigation/routeNames')
    navigation.navigate((names[route] ?? route) as CheckedRoute, params)
  },
  /** Signs a customer of the sandbox bank in, without the screens that ask for it. */
  signInAs: (loginId: string, password = 'Velmora1!') => {
    const answered = new Promise<void>((resolve, reject) => {
      const stop = store.subscribe(() => {
        const { response, error } = store.getState().auth.signIn
        if (!response && !error) return
        stop()
        // Before the screens behind hear of the answer: they would go on with it too.
        store.dispatch(requestSignInClear())
        if (!response?.authenticated) return reject(new Error(`Not signed in: ${JSON.stringify(error ?? response)}`))
        store.dispatch(requestPreAuthClear())
        store.dispatch(selectSession({ ...sessionInfoOf(response), identifier: encrypt(loginId) }))
        letIn()
        // The home opens a moment later.
        setTimeout(resolve)
      })
    })
    store.dispatch(signIn.request({ loginId, password }))
    return answered
  },
}

export const installDevTools = () => Object.assign(globalThis, { devTools })
