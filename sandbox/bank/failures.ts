import { Endpoints } from '../../src/core/network/endpoints'

export type EndpointName = keyof typeof Endpoints
/** An operation: `Endpoints.SIGN_IN_ENDPOINT`, or the name of the endpoint. */
export type Operation = (typeof Endpoints)[EndpointName] | EndpointName

export type Failure =
  /** refused with this code; further fields are sent with the error */
  | { errorCode: string; message?: string; [more: string]: unknown }
  /** an HTTP status: 503, 404 … */
  | { status: number }
  | { delay: number }
  /** no response, a closed connection, or a malformed response */
  | 'SILENCE'
  | 'DISCONNECT'
  | 'GARBAGE'
  /** carried out, but the connection breaks before the response arrives */
  | 'LOST_ANSWER'

const names = new Map<unknown, EndpointName>(
  Object.entries(Endpoints).map(([name, endpoint]) => [endpoint, name as EndpointName]),
)

export function nameOf(operation: Operation): EndpointName {
  if (typeof operation === 'string' && operation in Endpoints) return operation as EndpointName
  const name = names.get(operation)
  if (!name) throw new Error(`${String(operation)} is no endpoint of the app.`)
  return name
}

type Armed = { name: EndpointName; failure: Failure; times: number }

/** The failures armed for the next calls of their operations. */
export function armedFailures() {
  const armed: Armed[] = []
  return {
    list: armed as readonly Armed[],
    arm: (operation: Operation, failure: Failure, times: number) =>
      void armed.push({ name: nameOf(operation), failure, times }),
    clear: () => void armed.splice(0),
    /** The failures for this call, which may include a delay. */
    take: (name: string | undefined): Failure[] =>
      armed
        .filter((one) => one.name === name)
        .map((one) => {
          one.times -= 1
          if (one.times <= 0) armed.splice(armed.indexOf(one), 1)
          return one.failure
        }),
  }
}
