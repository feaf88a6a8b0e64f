import {
  ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE,
  ROUTE_SIGNATURE_CPATURE_FAILED,
  ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
  ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN,
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
  ROUTE_SIGNATURE_CPATURE_SIGN_EXIST,
  ROUTE_SIGNATURE_CPATURE_STACK,
  ROUTE_SIGNATURE_CPATURE_SUCCESS,
  ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO,
  ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS,
  ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AccountDetails } from '@/features/products/types'
import type { SignatureCaptureJourneyTypes } from './state'

/** Handed on from screen to screen. */
export type Errand = { journeyType?: SignatureCaptureJourneyTypes; productDetails?: AccountDetails }

export const signatureRoutes = journey('signedIn', () => import('./SignatureCaptureStack'), {
  [ROUTE_SIGNATURE_CPATURE_STACK]: ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
  [ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE]: screen<Errand & { signature?: string; isFromTakePhoto?: boolean }>(),
  [ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_SIGN_EXIST]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_SUCCESS]: screen<Errand>(),
  [ROUTE_SIGNATURE_CPATURE_FAILED]: screen<Errand>(),
})
