import { AppState } from 'react-native'
import type { StoreEnhancer } from 'redux'
import { APPSTATE, AppStateActions } from '@/core/state/appState'

/** Dispatches an action when the app goes to the foreground or the background, or becomes inactive. */
export const appStateEnhancer = (): StoreEnhancer => (createStore) => (reducer, preloadedState) => {
  const store = createStore(reducer, preloadedState)
  let last = ''
  let isInForeground = false

  const report = (state: string | null | undefined) => {
    if (!state || state === last) return
    last = state
    const type = actionOf(state, isInForeground)
    // An inactive app is still opening, or in the foreground behind a system overlay.
    if (state !== APPSTATE.COLD) isInForeground = state === APPSTATE.ACTIVE
    if (type) store.dispatch({ type } as never)
  }

  AppState.addEventListener('change', report)
  setTimeout(() => report(AppState.currentState), 0)
  return store
}

function actionOf(state: string, wasInForeground: boolean) {
  if (state === APPSTATE.ACTIVE) return wasInForeground ? undefined : AppStateActions.FOREGROUND
  if (state === APPSTATE.BACKGROUND) return AppStateActions.BACKGROUND
  if (state === APPSTATE.COLD) return AppStateActions.INACTIVE
  return undefined
}
