import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export type ErrorData = {
  errorMessage?: string
  errorDetails?: string
  moreErrorDetails?: string
  buttonLabel?: string
  /** What the button does in place of leading to the home. */
  onClick?: () => void
  /** These two offer the way back to the step, where what was typed still stands. */
  isInterestRateError?: boolean
  canTryAgain?: boolean
  showSecondaryButton?: boolean
  secondaryButtonLabel?: string
  updateKyc?: boolean
}

export const casaErrorRoutes = journey('signedIn', () => import('./CasaErrorStack'), {
  [names.ROUTE_CASA_ERROR_SCREEN]: screen<{ errorData?: ErrorData }>({ shared: true }),
})
