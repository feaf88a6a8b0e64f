import type { Reducer, combineReducers as reduxCombineReducers, UnknownAction } from 'redux'

type Slice = Record<string, unknown>

function combine(reducers: Record<string, Reducer>) {
  const branches = Object.entries(reducers).map(([key, reducer]) => ({ key, reducer }))
  return (state: Slice = {}, action: UnknownAction) => {
    let changed: Slice | undefined
    for (const { key, reducer } of branches) {
      const before = state[key]
      const after = reducer(before, action)
      if (after === before) continue
      changed ??= { ...state }
      changed[key] = after
    }
    return changed ?? state
  }
}

/**
 * Redux's own builds every record anew for each action, and throws it away when nothing has changed. The app has about
 * a thousand branches, of which an action changes one or two, so this one copies only what changes.
 */
export const combineReducers = combine as typeof reduxCombineReducers
