/*
 * Declares the screens of the signature journey and the params each one takes. An errand travels
 * through all of them, so a screen can hand its own params to the next. The preview additionally
 * gets the picture and its origin, and the failure screen a flag for another try.
 */
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AccountDetails } from '@/features/products/shared/types'
import type { SignatureCaptureJourneyTypes } from './state'

/** Passed on from screen to screen. */
export type Errand = { journeyType?: SignatureCaptureJourneyTypes; productDetails?: AccountDetails }

/**
 * Needs a signed-in customer. The import is a function, so the stack loads on demand. The first
 * entry points the stack's name at its opening screen.
 */
export const signatureRoutes = journey('signedIn', () => import('./SignatureCaptureStack'), {
  [names.ROUTE_SIGNATURE_CPATURE_STACK]: names.ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
  [names.ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE]: screen<Errand & { signature?: string; isFromTakePhoto?: boolean }>(),
  [names.ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_SIGN_EXIST]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_SUCCESS]: screen<Errand>(),
  [names.ROUTE_SIGNATURE_CPATURE_FAILED]: screen<Errand & { canTryAgain?: boolean }>(),
})
