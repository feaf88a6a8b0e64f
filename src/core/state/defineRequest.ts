import type { UnknownAction } from 'redux'
import { ClientType } from '@/core/network/clientType'
import type { NetworkRequest } from '@/core/network/makeNetworkCall'
import { type ApiFailure, type FamilyTypes, type RequestFamily, requestFamily } from './requestState'

/** How a request has ended. With neither response nor error it was never sent: the same order was under way, say. */
export type Outcome<Response> = { ok: true; response: Response } | { ok: false; error?: ApiFailure }

type Answered = { answered: unknown }

/** In place of a request, for a call that has got its response elsewhere: from the content system, from an SDK. */
export const answered = (response: unknown): Answered => ({ answered: response })

/** Makes the request. One that has to be prepared, with a secret to encrypt say, is made by an async function. */
type Call<Payload> = (payload: Payload) => NetworkRequest | Answered | Promise<NetworkRequest | Answered>

type Options<Payload, Response> = {
  /** Those that do not follow `<NAME>_REQUEST`, `_SUCCESS`, `_FAILURE`, `_CLEAR`. */
  types?: FamilyTypes
  client?: ClientType | ((payload: Payload) => ClientType)
  /** Makes the response from the answer's body; its `data` field when left out. What it throws is the failure. */
  response?: (body: never, payload: Payload) => Response | undefined | Promise<Response | undefined>
  /** The response is the whole body. */
  whole?: boolean
  /**
   * An answer without data counts as a failure; to a read, an empty list or record is data. For a read that only asks
   * whether one may go on, `false`: then any answer will do, and one without data gives an empty record.
   */
  needsData?: boolean
  /** Error codes that the journey knows: they are the bank's answer also when they come with an HTTP status of 5xx. */
  codes?: readonly string[]
  /** The app tells nothing of a failure when the request is dispatched without a hook. */
  handleInlineError?: boolean
}

type ReadOptions<Payload, Response> = Options<Payload, Response> & {
  /** Milliseconds between two questions, however fast somebody types; the last one is always asked. */
  throttle?: number
  /**
   * The answer tells what the customer has, owes or may spend. An order that `refreshes` it moves money, and open screens
   * ask it again after every order that does.
   */
  showsMoney?: boolean
  /**
   * The answer stays true as long as its page is open, or was made for this visit alone: a list of countries, a document,
   * a partner's page. Nobody asks for it again when the customer comes back.
   */
  lasts?: boolean
}

type OrderOptions<Payload, Response> = Options<Payload, Response> & {
  /**
   * Money may have moved unless the bank says otherwise: an empty answer and the codes that `leavesOpen` knows leave open
   * how the order went. Left out, it is so for every order that refreshes a read with `showsMoney`.
   */
  movesMoney?: boolean
  /**
   * Only a `status` that says "success" is a yes. Without one and an error code the order may have gone through, and so
   * it may with another word where money moves; else that is a no.
   */
  needsStatus?: boolean
  /** An empty answer leaves open how the order went, as it does wherever money moves. */
  needsBody?: boolean
  /** For an answer that says in its own way how it went. */
  succeeded?: (body: never) => boolean
  /**
   * The reads whose answers the order changes. They are asked again when it went through, or may have. `isMeant` picks the
   * questions that it is about: `{ ...bill, isMeant: (account, payment) => account.id === payment.to }`.
   */
  refreshes?: {
    request: { type: string }
    showsMoney?: boolean
    isMeant?: (question: never, payload: Payload) => boolean
  }[]
  /**
   * They are asked again after a refusal too, for an order that the bank may refuse half done, or for a reason that the app
   * didn't know. Left out, it is so wherever money moves.
   */
  refreshesOnRefusal?: boolean
}

export type Read<Payload, Response> = RequestFamily<Payload, Response> & { isOrder: false; lasts?: boolean }
export type Order<Payload, Response> = RequestFamily<Payload, Response> & { isOrder: true }

/** A request with all that it takes to send it. */
export type Operation = RequestFamily<unknown, unknown> &
  ReadOptions<unknown, unknown> &
  OrderOptions<unknown, unknown> & { isOrder: boolean; call: Call<unknown> }

/** The back end that a request goes to. */
export const clientOf = ({ client = ClientType.VOL }: Operation, payload: unknown) =>
  typeof client === 'function' ? client(payload) : client

/** A one-time password, with the token of its sending. */
export type Proof = { otp: string; challengeToken: string }

/** What may be laid over the action of a request. */
export type Asking = {
  /** Whoever asks tells the customer of a failure. */
  handleInlineError?: boolean
  /** Whether whoever asked has gone; a request that is not on its way by then is never sent. */
  hasLeft?: () => boolean
  /** The store keeps the last answer until there is a new one, and hears of no failure. */
  isQuiet?: boolean
  /** Joins the body: the one-time password that confirms an order. */
  proof?: Proof
}

/** Each operation under each of its action types; several may share their clear. */
const operations = new Map<string, Map<string, Operation>>()

export const operationsOf = (type: string) => operations.get(type)?.values()

function define(name: string, call: unknown, options: { types?: FamilyTypes }, isOrder: boolean) {
  const operation = { ...requestFamily(name, options.types), ...options, call, isOrder } as unknown as Operation
  for (const { type } of [operation.request, operation.success, operation.failure, operation.clear])
    operations.set(type, (operations.get(type) ?? new Map()).set(name, operation))
  return operation as unknown
}

/**
 * A question to the bank, with its four actions and the reducer of its state. The newest one wins, and a clear ends the
 * one that is under way. Screens ask with `useRead`, or on a press with `useLazyRead`.
 *
 *   export const coupon = defineRead<string, Coupon>('COUPON', (id) => get(Endpoints.COUPON(id)))
 */
export const defineRead = <Payload = void, Response = unknown>(
  name: string,
  call: Call<Payload>,
  options: ReadOptions<Payload, Response> = {},
) => define(name, call, options, false) as Read<Payload, Response>

/**
 * The same for whatever moves money, creates or changes something. While one is under way, another one and a clear are
 * ignored. A success without data has an empty record for its response. Screens send it with `useOrder`.
 */
export const defineOrder = <Payload = void, Response = unknown>(
  name: string,
  call: Call<Payload>,
  options: OrderOptions<Payload, Response> = {},
) => define(name, call, options, true) as Order<Payload, Response>

/** Dispatches a request and gives its own outcome. A workflow gets the same from `yield putResolve(request)`. */
export const sendRequest = <Payload, Response>(
  dispatch: (action: UnknownAction) => unknown,
  { request }: RequestFamily<Payload, Response>,
  payload: Payload,
  asking?: Asking,
) => dispatch({ ...(request as (payload: Payload) => UnknownAction)(payload), ...asking }) as Promise<Outcome<Response>>

/** Asks again, where the screen's question is meant. */
export type Refetcher = (isMeant?: (question: never) => boolean) => void

/** How each open screen asks again, by the type of the request that it reads. */
export const refetchers = new Map<string, Set<Refetcher>>()

/** When the bank was last asked for each read, by the type of its request. */
export const lastSentAt = new Map<string, number>()
