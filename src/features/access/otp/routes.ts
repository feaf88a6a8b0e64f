import { CHANGE_NUMBER_OTP, ROUTE_POSTLOGIN_OTP, ROUTE_PRELOGIN_OTP } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { OtpConfig } from './state'

/** The one-time password, as a step of any journey. */
export const otpRoutes = journey('always', () => import('./OtpStack'), {
  [ROUTE_PRELOGIN_OTP]: screen<{ otpConfig?: OtpConfig & { apiPayload?: { mobileNumber?: string } } }>({
    shared: true,
  }),
  [ROUTE_POSTLOGIN_OTP]: screen<{ otpConfig?: OtpConfig }>({ shared: true }),
  [CHANGE_NUMBER_OTP]: screen({ shared: true }),
})
