import { APPLICATION_ENDED, REQUEST_RESET } from '@/core/state/globalActions'
import { keepingOnly } from '@/core/state/keepingOnly'

/** The slices that are kept when a customer's session ends, and when an application before the sign-in ends. */
export const endingSessions = keepingOnly({
  [REQUEST_RESET]: ['app', 'device'],
  [APPLICATION_ENDED]: ['app', 'device', 'auth', 'errorReducer', 'commonState', 'notification', 'analytics'],
})
