import { createAction as createCreator, type PayloadActionCreator } from '@reduxjs/toolkit'
import type { Reducer, UnknownAction } from 'redux'
import { ERROR_TYPES, leavesOpen } from '@/core/network/errors'

/** The outcome of one back-end operation. */
export type RequestState<Response = unknown, Failure = ApiFailure> = {
  loading: boolean
  response: Response | null
  error: Failure | null | undefined
}

/** The error of a failed request, as the API returned it or as a failure action carried it. */
export type ApiFailure = {
  errorCode?: string | null
  errorId?: string
  errorMessage?: string
  errorType?: string
  /** Replaces `errorType` when the screen shows the error itself, so that the app doesn't show it a second time. */
  reportedType?: string
  message?: string
  loading?: boolean
  /** The order may have been carried out: there is no response, or none that says how it ended. */
  isLost?: boolean
  /** The accounts don't show whether the lost order was carried out. */
  isUntraceable?: boolean
  /** A read got no response, or an order was never sent. It can be sent again. */
  isUnheard?: boolean
  [field: string]: unknown
}

/** Whether the bank has refused, as opposed to a missing response. */
export const isRefusal = (error: ApiFailure | null | undefined) => Boolean(error && !error.isLost && !error.isUnheard)

/** The same for a read. An error code of the bank's own systems, such as a time-out, is no refusal. */
export const isReadRefused = (error: ApiFailure | null | undefined) => isRefusal(error) && !leavesOpen(error?.errorCode)

/** Whether a check has rejected what it was sent. A response that can't be read says nothing about that. */
export const isRejected = (error: ApiFailure | null | undefined) =>
  error?.reportedType === ERROR_TYPES.API_ERROR && isReadRefused(error)

/** A selection that several actions complete. */
export type SelectState<Item> = { loading: boolean; selectedItem: Item | null; error: unknown }

/** An action type, or its action creator. */
type ActionType = string | { type: string }
type PayloadAction = UnknownAction & { payload?: unknown }

const typeOf = (type: ActionType | undefined) =>
  typeof type === 'object' || typeof type === 'function' ? type.type : type

export const initialRequestState = { loading: false, response: null, error: null }
const initialSelectState = { loading: false, selectedItem: null, error: null }

type RequestKey = 'add' | 'request' | 'success' | 'failure' | 'clear'

/** The reducer of one request state. Types that are left out never match. */
export function getBasicReducer<Response = unknown, Failure = ApiFailure>(
  types: Partial<Record<RequestKey, ActionType>>,
): Reducer<RequestState<Response, Failure>> {
  // A lookup, because every request state runs for every action. If two keys share a type, the first one wins.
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

/** The reducer of one selection. Each selected record is merged into the previous one. */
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

/** A plain action. Without a payload it has no such field. */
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

/** Pass an action creator as `clear` if several families share it. */
export type FamilyTypes = Partial<Record<'request' | 'success' | 'failure', string> & { clear: ActionType }>

/** Types for a family whose request has no suffix and whose failure ends in "_ERROR". */
export const bareTypes = (name: string, clear = `CLEAR_${name}`) => ({ request: name, failure: `${name}_ERROR`, clear })

/** Options for a read or an order with another request type. */
export const requestedAs = (request: string) => ({ types: { request } })

/** Family names by action type. */
const owners = new Map<string, string>()

function claim(type: string, name: string) {
  const clash = owners.has(type) && `The requests ${owners.get(type)} and ${name} both take the action type ${type}.`
  // Only in tests: a development server runs a file again whenever it is saved.
  if (clash && process.env.NODE_ENV === 'test') throw new Error(clash)
  owners.set(type, name)
  return type
}

/**
 * The four actions and the reducer of an operation that has its own workflow. Calls to the bank use `defineRead` or
 * `defineOrder`, which build on this.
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
