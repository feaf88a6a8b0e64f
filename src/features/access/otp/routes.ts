import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { OtpConfig } from './state'

/** The one-time password step, for any journey. */
export const otpRoutes = journey('always', () => import('./OtpStack'), {
  [names.ROUTE_PRELOGIN_OTP]: screen<{
    otpConfig?: OtpConfig & { apiPayload?: { identifier?: string; mobileNumber?: string } }
  }>({
    shared: true,
  }),
  [names.ROUTE_POSTLOGIN_OTP]: screen<{ otpConfig?: OtpConfig }>({ shared: true }),
  [names.CHANGE_NUMBER_OTP]: screen({ shared: true }),
})
