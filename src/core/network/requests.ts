import type { NetworkRequest } from './makeNetworkCall'

export const get = (url: string): NetworkRequest => ({ method: 'GET', url })
export const post = (url: string, data?: unknown): NetworkRequest => ({ method: 'POST', url, data })
