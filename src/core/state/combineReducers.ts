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
 * Redux's own version builds new state objects for each action, even if nothing changes. The app has about a thousand
 * slices, of which an action changes one or two, so this version copies only the objects that change.
 */
export const combineReducers = combine as typeof reduxCombineReducers
