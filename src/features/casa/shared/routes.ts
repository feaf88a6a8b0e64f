import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export type ErrorData = {
  errorMessage?: string
  errorDetails?: string
  moreErrorDetails?: string
  buttonLabel?: string
  /** Called instead of opening the home. */
  onClick?: () => void
  /** The next two offer a way back to the step, which still has its input. */
  isInterestRateError?: boolean
  canTryAgain?: boolean
  showSecondaryButton?: boolean
  secondaryButtonLabel?: string
  updateKyc?: boolean
}

export const casaErrorRoutes = journey('signedIn', () => import('./CasaErrorStack'), {
  [names.ROUTE_CASA_ERROR_SCREEN]: screen<{ errorData?: ErrorData }>({ shared: true }),
})
