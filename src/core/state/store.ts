import type { Store } from 'redux'
import type { RootState } from '@/core/app/rootReducer'

let shared: Store<RootState> | undefined
let persistence: { flush(): Promise<unknown> } | undefined

/** Makes the store available outside screens and workflows, e.g. to the HTTP interceptors. */
export const shareStore = (store: Store, persistor?: typeof persistence) => {
  shared = store as Store<RootState>
  persistence = persistor
}

/** Writes the persisted state now instead of shortly after the last change. */
export const saveState = async () => {
  await persistence?.flush()
}

/** The current state, or `{}` before the store exists. */
export const readState = (): Partial<RootState> => shared?.getState() ?? {}
export const dispatch: Store['dispatch'] = (action) => (shared ? shared.dispatch(action) : action)
