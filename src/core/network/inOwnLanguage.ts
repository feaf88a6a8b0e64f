import { currentLanguage } from '@/core/i18n/texts'
import type { NetworkRequest } from './makeNetworkCall'

/** Requests the bank's own texts, such as questions, in the app's language. Back ends differ in the header they read. */
export const inOwnLanguage = (request: NetworkRequest): NetworkRequest => ({
  ...request,
  headers: { ...request.headers, 'X-LANGUAGE': currentLanguage(), 'Accept-Language': currentLanguage() },
})
