import { analyticsReducer } from '@/core/analytics/analyticsReducer'
import { analyticsAndFeedbackWorkflow } from '@/core/analytics/dispatcher'
import { servicesRootWorkflow } from '@/core/analytics/servicesWorkflow'
import { deviceReducer } from '@/core/device/deviceReducer'
import { Notification } from '@/core/device/pushRegistration'
import { appReducer } from '@/core/state/appReducer'
import { commonStateReducer } from '@/core/state/commonState'
import { errorReducer } from '@/core/state/errorReducer'
import { loginSetupReducer, userReducer } from '@/features/access/older/loginSetup/state'
import { otpReducer } from '@/features/access/otp/state'
import { logoutWorkflow } from '@/features/access/session/signout'
import appStateSessionWorkflow, { watchExtendSession } from '@/features/access/session/workflow'
import { authReducer } from '@/features/access/state'
import {
  termsAndConditionsReducer,
  watchTermsAndConditions,
} from '@/features/access/older/loginSetup/termsAndConditions'

/** The slices that the first screens and the sign-in need. All others belong in `rootReducer.ts`. */
export const frameSlices = {
  app: appReducer,
  loginsetup: loginSetupReducer,
  user: userReducer,
  otp: otpReducer,
  termsAndConditions: termsAndConditionsReducer,
  auth: authReducer,
  errorReducer,
  commonState: commonStateReducer,
  device: deviceReducer,
  notification: Notification,
  analytics: analyticsReducer,
}

/** Their watchers. All others belong in `rootWorkflow.ts`. */
export const frameWatchers: (() => Generator)[] = [
  watchTermsAndConditions,
  logoutWorkflow,
  analyticsAndFeedbackWorkflow,
  servicesRootWorkflow,
  appStateSessionWorkflow,
  watchExtendSession,
]
