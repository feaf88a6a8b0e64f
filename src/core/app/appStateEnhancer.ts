import { AppState } from 'react-native'
import type { StoreEnhancer } from 'redux'
import { APPSTATE, AppStateActions } from '@/core/state/appState'

/** Dispatches an action when the app goes to the foreground or the background, or becomes inactive. */
export const appStateEnhancer = (): StoreEnhancer => (createStore) => (reducer, preloadedState) => {
  const store = createStore(reducer, preloadedState)
  let last = ''

  const report = (state: string | null | undefined) => {
    if (!state || state === last) return
    const type = actionOf(state, last)
    last = state
    if (type) store.dispatch({ type } as never)
  }

  AppState.addEventListener('change', report)
  setTimeout(() => {
    report(AppState.currentState)
    // An iPhone reports an app that is just opening as inactive. No system overlay covers it.
    if (last === APPSTATE.COLD) last = ''
  }, 0)
  return store
}

function actionOf(state: string, last: string) {
  // After the inactive state, e.g. behind a system overlay, the app is still in the foreground.
  if (state === APPSTATE.ACTIVE) return last === APPSTATE.COLD ? undefined : AppStateActions.FOREGROUND
  if (state === APPSTATE.BACKGROUND) return AppStateActions.BACKGROUND
  if (state === APPSTATE.COLD) return AppStateActions.INACTIVE
  return undefined
}
