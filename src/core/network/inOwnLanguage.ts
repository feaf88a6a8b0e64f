import { currentLanguage } from '@/core/i18n/texts'
import type { NetworkRequest } from './makeNetworkCall'

/** For what the bank words itself, such as questions and documents. */
export const inOwnLanguage = (request: NetworkRequest): NetworkRequest => ({
  ...request,
  headers: { ...request.headers, 'Accept-Language': currentLanguage() },
})
