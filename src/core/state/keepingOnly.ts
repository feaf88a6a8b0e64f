import type { UnknownAction } from 'redux'

/** Each of these actions resets all slices except those named for it, here or in the action. */
export const keepingOnly =
  (lasting: Record<string, string[]>) =>
  <State extends object>(slices: (state: State | undefined, action: UnknownAction) => State) =>
  (state: State | undefined, action: UnknownAction & { keeps?: string[] }): State => {
    const kept = lasting[action.type]
    if (!state || !kept) return slices(state, action)
    const keys = [...kept, ...(action.keeps ?? [])].filter((key) => key in state)
    return slices(Object.fromEntries(keys.map((key) => [key, state[key as keyof State]])) as State, action)
  }
