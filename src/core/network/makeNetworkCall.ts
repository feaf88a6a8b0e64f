import type { AxiosRequestConfig, AxiosResponse } from 'axios'
import { ClientType } from './clientType'

export type NetworkRequest = AxiosRequestConfig
export type NetworkResponse<Body = unknown> = AxiosResponse<Body>

export async function makeNetworkCall<Body>(
  _request: NetworkRequest,
  _clientType: ClientType = ClientType.VOL,
): Promise<NetworkResponse<Body>> {
  throw new Error('no client yet')
}
