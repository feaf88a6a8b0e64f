import type { UnknownAction } from 'redux'

/** At each of these actions all slices start anew but those that are named for it, here or by the action itself. */
export const keepingOnly =
  (lasting: Record<string, string[]>) =>
  <State extends object>(slices: (state: State | undefined, action: UnknownAction) => State) =>
  (state: State | undefined, action: UnknownAction & { keeps?: string[] }): State => {
    const kept = lasting[action.type]
    if (!state || !kept) return slices(state, action)
    const keys = [...kept, ...(action.keeps ?? [])].filter((key) => key in state)
    return slices(Object.fromEntries(keys.map((key) => [key, state[key as keyof State]])) as State, action)
  }
