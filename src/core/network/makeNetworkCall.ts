import type { AxiosRequestConfig, AxiosResponse } from 'axios'
import { ClientType } from './clientType'
import { getHttpClient } from './httpClients'
import { followSession, getHeader } from './tokens'

export type NetworkRequest = AxiosRequestConfig & {
  /** The answer is waited for although the customer has been signed out meanwhile. */
  outlivesSession?: boolean
  /** Its failure is marked `isLost` when the bank may have carried it out. */
  isOrder?: boolean
  /** For the rare answer in which null means something else than a missing field. */
  keepsNulls?: boolean
}
export type NetworkResponse<Body = unknown> = AxiosResponse<Body>

/**
 * Sends a request to one of the bank's back ends, under the headers that it knows the app and its session by. What
 * somebody asked for who has signed out or left the application since is never answered: somebody else may be there.
 */
export async function makeNetworkCall<Body>(
  request: NetworkRequest,
  clientType: ClientType = ClientType.VOL,
): Promise<NetworkResponse<Body>> {
  const client = getHttpClient(clientType)
  const accept = (request.responseType ?? 'json') === 'json' && { Accept: 'application/json' }
  client.defaults.headers.common = {
    'X-CORRELATION-ID': String(Date.now()),
    // Neither the phone nor what lies between it and the bank may keep the answer.
    'Cache-Control': 'no-store',
    ...accept,
    ...getHeader(clientType),
  }
  return client.request<Body>({ ...request, hasEnded: followSession(clientType) } as NetworkRequest)
}
