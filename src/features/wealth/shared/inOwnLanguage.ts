import { currentLanguage } from '@/core/i18n/texts'
import type { NetworkRequest } from '@/core/network/makeNetworkCall'

/** For questions and documents, which the bank words itself. */
export const inOwnLanguage = (request: NetworkRequest): NetworkRequest => ({
  ...request,
  headers: { 'Accept-Language': currentLanguage() },
})
