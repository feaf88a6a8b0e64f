import type { Store } from 'redux'
import type { RootState } from '@/core/app/rootReducer'

let shared: Store<RootState> | undefined
let persistence: { flush(): Promise<unknown> } | undefined

/** Hands the app's store to code that is neither a screen nor a workflow, such as the HTTP interceptors. */
export const shareStore = (store: Store, persistor?: typeof persistence) => {
  shared = store as Store<RootState>
  persistence = persistor
}

/** Writes what outlives the run now; without this it is written a moment after each change. */
export const saveState = async () => {
  await persistence?.flush()
}

/** The state now; nothing before the store exists. */
export const readState = (): Partial<RootState> => shared?.getState() ?? {}
export const dispatch: Store['dispatch'] = (action) => (shared ? shared.dispatch(action) : action)
