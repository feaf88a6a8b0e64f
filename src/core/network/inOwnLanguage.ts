import { currentLanguage } from '@/core/i18n/texts'
import type { NetworkRequest } from './makeNetworkCall'

/** For what the bank words itself, such as questions and documents. Its back ends may know either header. */
export const inOwnLanguage = (request: NetworkRequest): NetworkRequest => ({
  ...request,
  headers: { ...request.headers, 'X-LANGUAGE': currentLanguage(), 'Accept-Language': currentLanguage() },
})
