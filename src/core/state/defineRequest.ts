import type { UnknownAction } from 'redux'
import { ClientType } from '@/core/network/clientType'
import type { NetworkRequest } from '@/core/network/makeNetworkCall'
import { type ApiFailure, type FamilyTypes, type RequestFamily, requestFamily } from './requestState'

/** How a request ended. Without a response and an error it was never sent, e.g. because the same order was pending. */
export type Outcome<Response> = { ok: true; response: Response } | { ok: false; error?: ApiFailure }

type Answered = { answered: unknown }

/** Returned instead of a request by a call whose response comes from elsewhere: the content system, an SDK. */
export const answered = (response: unknown): Answered => ({ answered: response })

/** For the `response` option: a list, which is empty if the bank returns no data. */
export const listIn = <Item>(body?: { data?: Item[] }) => body?.data ?? []

/** Builds the request. Async where it needs preparing, e.g. to encrypt a secret. */
type Call<Payload> = (payload: Payload) => NetworkRequest | Answered | Promise<NetworkRequest | Answered>

type Options<Payload, Response> = {
  /** Action types that do not follow `<NAME>_REQUEST`, `_SUCCESS`, `_FAILURE`, `_CLEAR`. */
  types?: FamilyTypes
  client?: ClientType | ((payload: Payload) => ClientType)
  /** Maps the body to the response; by default `body.data`. Throwing fails the request. */
  response?: (body: never, payload: Payload) => Response | undefined | Promise<Response | undefined>
  /** The response is the whole body instead of its `data`. */
  whole?: boolean
  /**
   * A body without data fails the request, or marks the order as lost. An empty list or record is data. With `false`, a
   * read without data returns `{}` instead of null, e.g. if it only checks something.
   */
  needsData?: boolean
  /** Error codes that the journey handles. They count as a refusal even with HTTP status 5xx. */
  codes?: readonly string[]
  /** Shows no error when the request is dispatched without a hook. */
  handleInlineError?: boolean
}

type ReadOptions<Payload, Response> = Options<Payload, Response> & {
  /** Minimum milliseconds between two requests, e.g. while the customer types. The last one is always sent. */
  throttle?: number
  /**
   * The response shows what the customer has, owes or may spend. An order that `refreshes` this read moves money, and
   * mounted screens refetch it after every order that moves money.
   */
  showsMoney?: boolean
  /**
   * The response can't go stale while its screen is open: a list of countries, a document, a partner's page. It isn't
   * refetched on focus.
   */
  lasts?: boolean
}

type OrderOptions<Payload, Response> = Options<Payload, Response> & {
  /**
   * Money may have moved unless the bank refuses: an empty body and the codes in `leavesOpen` mark the order as lost.
   * Defaults to true for an order that refreshes a read with `showsMoney`.
   */
  movesMoney?: boolean
  /**
   * The order succeeds only with `status: "success"`. Without a status or an error code it is lost. Any other status is a
   * refusal, or lost where money moves.
   */
  needsStatus?: boolean
  /** An empty body marks the order as lost. Defaults to true where money moves. */
  needsBody?: boolean
  /** For a body with its own sign of success. */
  succeeded?: (body: never) => boolean
  /** Identifies the record that the order saves whole. The next save of the same record waits for a pending one. */
  recordOf?: (payload: Payload) => number | string | undefined
  /**
   * The reads whose responses the order changes. They are refetched after a refusal, too, because that may mean that our
   * data is stale. `isMeant` limits that to matching payloads: `{ ...bill, isMeant: (account, payment) => account.id === payment.to }`.
   */
  refreshes?: {
    request: { type: string }
    showsMoney?: boolean
    isMeant?: (readPayload: never, payload: Payload) => boolean
  }[]
}

export type Read<Payload, Response> = RequestFamily<Payload, Response> & { isOrder: false; lasts?: boolean }
export type Order<Payload, Response> = RequestFamily<Payload, Response> & { isOrder: true }

/** A request with everything needed to send it. */
export type Operation = RequestFamily<unknown, unknown> &
  ReadOptions<unknown, unknown> &
  OrderOptions<unknown, unknown> & { isOrder: boolean; call: Call<unknown> }

/** The back end that a request goes to. */
export const clientOf = ({ client = ClientType.VOL }: Operation, payload: unknown) =>
  typeof client === 'function' ? client(payload) : client

/** A one-time password with its challenge token. */
export type Proof = { otp: string; challengeToken: string }

/** Options that a caller adds to the request action. */
export type Asking = {
  /** The caller shows the error. */
  handleInlineError?: boolean
  /** Whether the caller has unmounted. A request that isn't sent by then is dropped. */
  hasLeft?: () => boolean
  /** Leaves the stored response in place until a new one arrives, and stores no failure. */
  isQuiet?: boolean
  /**
   * Nobody waits for the outcome, e.g. of a message to the sales team. While this order is pending, another one is still
   * sent, because its content differs. If it saves the same record (`recordOf`), it is sent afterwards.
   */
  isBackground?: boolean
  /** The one-time password that confirms an order. It is added to the body. */
  proof?: Proof
}

/** Operations by action type and name. Several may share one clear action. */
const operations = new Map<string, Map<string, Operation>>()

export const operationsOf = (type: string) => operations.get(type)?.values()

function define(name: string, call: unknown, options: { types?: FamilyTypes }, isOrder: boolean) {
  const operation = { ...requestFamily(name, options.types), ...options, call, isOrder } as unknown as Operation
  for (const { type } of [operation.request, operation.success, operation.failure, operation.clear])
    operations.set(type, (operations.get(type) ?? new Map()).set(name, operation))
  return operation as unknown
}

/**
 * Defines a request that changes nothing, with its four actions and its reducer. The newest request wins, and a clear
 * cancels the pending one. Screens send it with `useRead`, or on a press with `useLazyRead`.
 *
 *   export const coupon = defineRead<string, Coupon>('COUPON', (id) => get(Endpoints.COUPON(id)))
 */
export const defineRead = <Payload = void, Response = unknown>(
  name: string,
  call: Call<Payload>,
  options: ReadOptions<Payload, Response> = {},
) => define(name, call, options, false) as Read<Payload, Response>

/**
 * Defines a request that moves money, creates or changes something. While one is pending, another one and a clear are
 * ignored. A success without data returns `{}`. Screens send it with `useOrder`.
 */
export const defineOrder = <Payload = void, Response = unknown>(
  name: string,
  call: Call<Payload>,
  options: OrderOptions<Payload, Response> = {},
) => define(name, call, options, true) as Order<Payload, Response>

/** Dispatches a request and resolves to its outcome. In a workflow, `yield putResolve(request)` does the same. */
export const sendRequest = <Payload, Response>(
  dispatch: (action: UnknownAction) => unknown,
  { request }: RequestFamily<Payload, Response>,
  payload: Payload,
  asking?: Asking,
) => dispatch({ ...(request as (payload: Payload) => UnknownAction)(payload), ...asking }) as Promise<Outcome<Response>>

/** Refetches if `isMeant` accepts the screen's payload. A silent refetch changes the screen only if the response differs. */
export type Refetcher = (isMeant?: (payload: never) => boolean, isSilent?: boolean) => void

/** The refetch functions of mounted screens, by request type. */
export const refetchers = new Map<string, Set<Refetcher>>()

/** When each read was last sent, by request type. */
export const lastSentAt = new Map<string, number>()
