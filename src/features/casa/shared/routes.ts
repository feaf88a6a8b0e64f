import { ROUTE_CASA_ERROR_SCREEN } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export type ErrorData = {
  errorMessage?: string
  errorDetails?: string
  moreErrorDetails?: string
  buttonLabel?: string
  /** What the button does in place of leading to the home. */
  onClick?: () => void
  /** Offers the way back to the step, where something else can be tried. */
  isInterestRateError?: boolean
  showSecondaryButton?: boolean
  secondaryButtonLabel?: string
  updateKyc?: boolean
}

export const casaErrorRoutes = journey('signedIn', () => import('./CasaErrorStack'), {
  [ROUTE_CASA_ERROR_SCREEN]: screen<{ errorData?: ErrorData }>({ shared: true }),
})
