import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Decision, Suitability } from './decisions'
import type { AuthorizationRequest } from './state'

type Banner = { variant: 'success' | 'error'; message: string }

export const digitalAuthorizationRoutes = journey('signedIn', () => import('./DigitalAuthorizationStack'), {
  /** Tab 1 is the history. */
  [names.ROUTE_DIGITAL_AUTHORIZATION]: screen<{ activeTab?: number; bannerInfo?: Banner }>({
    entry: true,
    needs: ActionKeys.DIGITAL_AUTHORIZATION_VIEW,
    hub: true,
  }),
  [names.ROUTE_PDF_VIEWER_SCREEN]: screen<{ request: AuthorizationRequest }>(),
  [names.ROUTE_SUITABILITY_MATRIX_SCREEN]: screen<{ request: AuthorizationRequest; suitability?: Suitability }>(),
  [names.ROUTE_AUTHORIZATION_APPROVAL_REJECTION]: screen<{ request: AuthorizationRequest; requestAction: Decision }>(),
  [names.ROUTE_AUTHORIZATION_ERROR_SCREEN]: screen(),
})
