import type { AxiosRequestConfig, AxiosResponse } from 'axios'
import { ClientType } from './clientType'
import { getHttpClient } from './httpClients'
import { followSession, getHeader } from './tokens'

export type NetworkRequest = AxiosRequestConfig & {
  /** Delivers the response even after a sign-out. */
  outlivesSession?: boolean
  /** Marks the error with `isLost` if the bank may have carried the order out. */
  isOrder?: boolean
  /** For the rare response in which null differs from a missing field. */
  keepsNulls?: boolean
  /** Replaces the check whether the session has ended. The response is dropped then, with any token in it. */
  hasEnded?: () => boolean
}
export type NetworkResponse<Body = unknown> = AxiosResponse<Body>

/**
 * Sends a request to one of the bank's back ends, with the headers for the app and its session. After a sign-out or the end
 * of an application the promise never settles, because the phone may have another user by then.
 */
export async function makeNetworkCall<Body>(
  request: NetworkRequest,
  clientType: ClientType = ClientType.VOL,
): Promise<NetworkResponse<Body>> {
  const client = getHttpClient(clientType)
  const accept = (request.responseType ?? 'json') === 'json' && { Accept: 'application/json' }
  client.defaults.headers.common = {
    'X-CORRELATION-ID': String(Date.now()),
    // Neither the phone nor a proxy may cache the response.
    'Cache-Control': 'no-store',
    ...accept,
    ...getHeader(clientType),
  }
  return client.request<Body>({ hasEnded: followSession(clientType), ...request } as NetworkRequest)
}
