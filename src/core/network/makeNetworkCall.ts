import type { AxiosRequestConfig, AxiosResponse } from 'axios'
import { ClientType } from './clientType'
import { getHttpClient } from './httpClients'
import { getHeader } from './tokens'

export type NetworkRequest = AxiosRequestConfig
export type NetworkResponse<Body = unknown> = AxiosResponse<Body>

/** Sends a request to one of the bank's back ends, under the headers that it knows the app and its session by. */
export async function makeNetworkCall<Body>(
  request: NetworkRequest,
  clientType: ClientType = ClientType.VOL,
): Promise<NetworkResponse<Body>> {
  const client = getHttpClient(clientType)
  client.defaults.headers.common = { 'X-CORRELATION-ID': String(Date.now()), ...getHeader(clientType) }
  return client.request<Body>(request)
}

/** Adds a header for whoever uses the client itself; the next network call starts from a fresh set. */
export function addGlobalHeader(name: string, value: string, clientType: ClientType = ClientType.VOL) {
  getHttpClient(clientType).defaults.headers.common[name] = value
}
