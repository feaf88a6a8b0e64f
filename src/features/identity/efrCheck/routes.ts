import * as names from '@/core/navigation/routeNames'
import type { CheckedRoute } from '@/core/navigation/screenProps'
import { journey, screen } from '@/core/navigation/screens'
import type { LivenessPayload } from '../faceCheck/liveness'

/** The options of the screen that opens the check. Each step passes them on. */
export type CheckOptions = {
  successRoute?: CheckedRoute
  skipSuccessScreen?: boolean
  /** The path of the back end for the face check, if it isn't the default. */
  baseUrl?: string
}
type Captured = { options: CheckOptions; livenessPayload: LivenessPayload }

/** Verifies a customer's identity again, by face and Emirates ID. */
export const efrCheckRoutes = journey('signedIn', () => import('./EfrCheckStack'), {
  [names.NAVIGATOR_EFRCheck]: names.ROUTE_EFR_CHECK,
  [names.ROUTE_EFR_CHECK]: screen<
    CheckOptions & {
      hideTop?: boolean
      baseKey?: 'efrCheck.landing' | 'profile.tabs.documents.efr.landing'
      animation?: string
    }
  >({
    entry: true,
    needs: null,
  }),
  [names.ROUTE_EFR_CHECK_KYC]: screen({ entry: true, needs: null }),
  [names.ROUTE_EFR_CHECK_INFO_DETAILS]: screen<CheckOptions>(),
  [names.ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS]: screen<CheckOptions>(),
  [names.ROUTE_EFR_CHECK_IDENTITY_VERIFICATION]: screen<CheckOptions>(),
  [names.ROUTE_EFR_CHECK_LIVELINESS_START]: screen<CheckOptions>(),
  [names.ROUTE_EFR_CHECK_DOC_UPLOAD_OCR]: screen<Captured>(),
  [names.ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW]: screen<Captured & { idNumber: string }>(),
  [names.ROUTE_EFR_CHECK_LIVELINESS_RESULT]: screen<CheckOptions>(),
  [names.ROUTE_EFR_CHECK_ERROR_SCREEN]: screen<{ errorCode?: string }>(),
})
