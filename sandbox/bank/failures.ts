import { Endpoints } from '../../src/core/network/endpoints'

export type EndpointName = keyof typeof Endpoints
/** An operation: `Endpoints.SIGN_IN_ENDPOINT`, or its name. */
export type Operation = (typeof Endpoints)[EndpointName] | EndpointName

export type Failure =
  /** refused with this code, and whatever else the app reads from the error */
  | { errorCode: string; message?: string; [more: string]: unknown }
  /** an HTTP status: 503, 404 … */
  | { status: number }
  | { delay: number }
  /** never answered, cut off, or not what was agreed */
  | 'SILENCE'
  | 'DISCONNECT'
  | 'GARBAGE'
  /** carried out as always, but the connection breaks before the answer arrives */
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

/** The failures that wait for their operation's next calls. */
export function armedFailures() {
  const armed: Armed[] = []
  return {
    list: armed as readonly Armed[],
    arm: (operation: Operation, failure: Failure, times: number) =>
      void armed.push({ name: nameOf(operation), failure, times }),
    clear: () => void armed.splice(0),
    /** What is to happen to this call, if anything; a delay and a failure may both be armed. */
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
