import { APPLICATION_ENDED, REQUEST_RESET } from '@/core/state/globalActions'
import { keepingOnly } from '@/core/state/keepingOnly'

/** What outlives a customer's session, and what somebody who isn't signed in leaves behind. */
export const endingSessions = keepingOnly({
  [REQUEST_RESET]: ['app', 'device'],
  [APPLICATION_ENDED]: ['app', 'device', 'auth', 'errorReducer', 'commonState', 'notification', 'analytics'],
})
