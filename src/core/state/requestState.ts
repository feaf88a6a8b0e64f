import { createAction as createCreator, type PayloadActionCreator } from '@reduxjs/toolkit'
import type { Reducer, UnknownAction } from 'redux'

/** The outcome of one back-end operation. */
export type RequestState<Response = unknown, Failure = ApiFailure> = {
  loading: boolean
  response: Response | null
  error: Failure | null | undefined
}

/** What a failed request leaves behind: an API error record, or what a failure action carried in its place. */
export type ApiFailure = {
  errorCode?: string | null
  errorId?: string
  errorMessage?: string
  errorType?: string
  /** The kind of a failure that its screen tells: for the reports only. */
  reportedType?: string
  message?: string
  loading?: boolean
  /** The order may have been carried out: no answer came, or none that says how it went. */
  isLost?: boolean
  /** The bank has said nothing to a question, or never got the order: the same can be sent again. */
  isUnheard?: boolean
  [field: string]: unknown
}

/** Whether the bank has said no, and not just nothing. */
export const isRefusal = (error: ApiFailure | null | undefined) => Boolean(error && !error.isLost && !error.isUnheard)

/** A selection that is built up step by step. */
export type SelectState<Item> = { loading: boolean; selectedItem: Item | null; error: unknown }

/** An action type is given as its text or as the creator that makes it. */
type ActionType = string | { type: string }
type PayloadAction = UnknownAction & { payload?: unknown }

const typeOf = (type: ActionType | undefined) =>
  typeof type === 'object' || typeof type === 'function' ? type.type : type

export const initialRequestState = { loading: false, response: null, error: null }
const initialSelectState = { loading: false, selectedItem: null, error: null }

type RequestKey = 'add' | 'request' | 'success' | 'failure' | 'clear'

/** The reducer of one request state; a key that is left out is never matched. */
export function getBasicReducer<Response = unknown, Failure = ApiFailure>(
  types: Partial<Record<RequestKey, ActionType>>,
): Reducer<RequestState<Response, Failure>> {
  // Every request state of the app looks at every action, so each look has to be quick. The first key given wins.
  const keyOf = new Map<string | undefined, RequestKey>()
  for (const key of ['clear', 'failure', 'success', 'request', 'add'] as const)
    if (types[key]) keyOf.set(typeOf(types[key]), key)
  return (state = initialRequestState, action: PayloadAction) => {
    switch (keyOf.get(action.type)) {
      case 'add':
        return { ...state, ...(action.payload as object) }
      case 'request':
        return { ...state, loading: true, response: null, error: null }
      case 'success':
        return { ...state, loading: false, response: action.payload as Response, error: null }
      case 'failure':
        return { ...state, loading: false, response: null, error: action.payload as Failure }
      case 'clear':
        return initialRequestState
      default:
        return state
    }
  }
}

/** The reducer of one selection: each selected record is laid over what was selected before. */
export function getBasicSelectReducer<Item extends object>(
  types: Partial<Record<'select' | 'clear', ActionType>>,
): Reducer<SelectState<Item>> {
  return (state = initialSelectState, action: PayloadAction) => {
    if (types.select && action.type === typeOf(types.select))
      return { ...state, selectedItem: { ...state.selectedItem, ...(action.payload as Item) } }
    if (types.clear && action.type === typeOf(types.clear)) return initialSelectState
    return state
  }
}

/** A plain action record; without a payload the record has no such field. */
export const createAction = (type: string, ...payload: [payload?: unknown]) =>
  payload.length && payload[0] !== undefined ? { type, payload: payload[0] } : { type }

/** A typed action creator that also knows its `type`. */
export const defineAction = createCreator

export type RequestFamily<Payload, Response> = {
  request: PayloadActionCreator<Payload>
  success: PayloadActionCreator<Response>
  failure: PayloadActionCreator<ApiFailure>
  clear: PayloadActionCreator<void>
  reducer: Reducer<RequestState<Response>>
}

export type ResponseOf<Family> = Family extends { reducer: Reducer<RequestState<infer Response>> } ? Response : never

/** A clear that several families share is given as its creator. */
export type FamilyTypes = Partial<Record<'request' | 'success' | 'failure', string> & { clear: ActionType }>

/** For a family whose request goes by its bare name, and fails as "_ERROR". */
export const bareTypes = (name: string, clear = `CLEAR_${name}`) => ({ request: name, failure: `${name}_ERROR`, clear })

/** The options of a read or an order whose request alone goes by another name. */
export const requestedAs = (request: string) => ({ types: { request } })

/** The family that each action type belongs to. */
const owners = new Map<string, string>()

function claim(type: string, name: string) {
  const clash = owners.has(type) && `The requests ${owners.get(type)} and ${name} both take the action type ${type}.`
  // A development server runs a file anew when it is saved; the tests load each file once, and all of them.
  if (clash && process.env.NODE_ENV === 'test') throw new Error(clash)
  owners.set(type, name)
  return type
}

/**
 * The four actions of one operation and the reducer of its request state, for one that a workflow of its own answers.
 * Whatever is a call to the bank is made with `defineRead` or `defineOrder`, which build on this.
 */
export function requestFamily<Payload = void, Response = unknown>(
  name: string,
  types: FamilyTypes = {},
): RequestFamily<Payload, Response> {
  const { clear = `${name}_CLEAR` } = types
  const family = {
    request: createCreator<Payload>(claim(types.request ?? `${name}_REQUEST`, name)),
    success: createCreator<Response>(claim(types.success ?? `${name}_SUCCESS`, name)),
    failure: createCreator<ApiFailure>(claim(types.failure ?? `${name}_FAILURE`, name)),
    clear: createCreator<void>(typeof clear === 'string' ? claim(clear, name) : clear.type),
  }
  return { ...family, reducer: getBasicReducer<Response>(family as never) } as unknown as RequestFamily<
    Payload,
    Response
  >
}
