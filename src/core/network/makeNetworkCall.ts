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
 * Sends a request to one of the bank's back ends, under the headers that it knows the app and its session by. What a
 * customer asked for who has signed out since is never answered: somebody else may have signed in.
 */
export async function makeNetworkCall<Body>(
  request: NetworkRequest,
  clientType: ClientType = ClientType.VOL,
): Promise<NetworkResponse<Body>> {
  const client = getHttpClient(clientType)
  const accept = (request.responseType ?? 'json') === 'json' && { Accept: 'application/json' }
  client.defaults.headers.common = { 'X-CORRELATION-ID': String(Date.now()), ...accept, ...getHeader(clientType) }
  const hasEnded = clientType === ClientType.EFR ? undefined : followSession()
  return client.request<Body>({ ...request, hasEnded } as NetworkRequest)
}
