import { applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { requestMiddleware } from '@/core/state/requestMiddleware'
import { shareStore } from '@/core/state/store'

/** Waits until pending responses and workflows are processed. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 5))

/**
 * A store without screens, which sends requests and runs the given watchers. `sent` lists every action; `after`
 * dispatches actions and returns the resulting state. The test plays the bank:
 *
 *   jest.mock('@/core/network/makeNetworkCall')
 *   jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data: [] } } as never)
 *   const { list } = await startStore(couponsReducer).after(coupons.request())
 */
export function startStore<State>(
  reducer: (state: State | undefined, action: never) => State,
  ...watchers: (() => Generator)[]
) {
  const sent: UnknownAction[] = []
  const record: Middleware = () => (next) => (action) => {
    sent.push(action as UnknownAction)
    return next(action)
  }
  const workflows = createSagaMiddleware()
  const store = createStore(
    reducer as (state: State | undefined, action: UnknownAction) => State,
    applyMiddleware(requestMiddleware(), workflows, record),
  )
  shareStore(store)
  for (const watcher of watchers) workflows.run(watcher)

  const after = async (...actions: UnknownAction[]) => {
    for (const action of actions) store.dispatch(action)
    await settle()
    return store.getState()
  }
  return { store, sent, after }
}
