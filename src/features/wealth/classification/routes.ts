import {
  NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const clientClassificationRoutes = journey('signedIn', () => import('./WealthClientClassificationStack'), {
  [NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION]: ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION,
  /** A remediation asks an investor who was taken on before the bank classified its clients. */
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION]: screen<{ isClientClassificationRemediation?: boolean }>({
    entry: true,
  }),
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION]: screen(),
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION]: screen<{ isOrdinary: boolean; reference?: string }>(),
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR]: screen<{ errorCode?: string | null }>(),
})
