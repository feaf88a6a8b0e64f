import { remoteValues } from '@/core/analytics/providers/remoteConfig'
import { told } from '@/core/analytics/providers/vendor'
import { encrypt } from '@/core/crypto/encrypt'
import * as navigation from '@/core/navigation/navigationService'
import { NAVIGATOR_POST_LOGIN } from '@/core/navigation/routeNames'
import { requestPreAuthClear, selectSession } from '@/core/session/sessionActions'
import { sessionInfoOf } from '@/core/session/useSession'
import { requestSignIn, requestSignInClear } from '@/features/access/signIn/state'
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
    // The screens after sign-in are loaded when somebody first signs in.
    while (navigation.getCurrentRoute() === NAVIGATOR_POST_LOGIN)
      await new Promise((resolve) => setTimeout(resolve, 20))
    navigation.navigate(names[route] ?? route, params)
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
        navigation.navWithReset({}, NAVIGATOR_POST_LOGIN)
        resolve()
      })
    })
    store.dispatch(requestSignIn({ loginId, password }))
    return answered
  },
}

export const installDevTools = () => Object.assign(globalThis, { devTools })
