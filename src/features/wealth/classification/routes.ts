import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const clientClassificationRoutes = journey('signedIn', () => import('./WealthClientClassificationStack'), {
  [names.NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION]: names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION,
  /** A remediation is for investors from before the bank classified its clients. */
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION]: screen<{ isClientClassificationRemediation?: boolean }>({
    entry: true,
    needs: ActionKeys.INVESTMENT_ON_BOARDING_VIEW,
  }),
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION]: screen(),
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION]: screen<{ isOrdinary: boolean; reference?: string }>(),
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR]: screen<{ errorCode?: string | null }>(),
})
