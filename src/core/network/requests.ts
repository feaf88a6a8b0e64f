import type { NetworkRequest } from './makeNetworkCall'

export const get = (url: string): NetworkRequest => ({ method: 'GET', url })
export const post = (url: string, data?: unknown): NetworkRequest => ({ method: 'POST', url, data })
export const put = (url: string, data?: unknown): NetworkRequest => ({ method: 'PUT', url, data })

/** Puts a value where a path keeps a word for it: `fillPath(Endpoints.CARD_DETAILS_ENDPOINT, 'ccNumber', number)`. */
export const fillPath = (path: string, word: string, value = '') => path.replace(word, encodeURIComponent(value))
