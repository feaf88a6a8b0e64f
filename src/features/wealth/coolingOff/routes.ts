import {
  NAVIGATOR_COOLING_OFFPERIOD,
  ROUTE_CONSENT_FORM,
  ROUTE_COOLING_CONFIRMATION,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const coolingOffRoutes = journey('signedIn', () => import('./CoolingOffPeriodStack'), {
  [NAVIGATOR_COOLING_OFFPERIOD]: ROUTE_CONSENT_FORM,
  [ROUTE_CONSENT_FORM]: screen({ entry: true }),
  [ROUTE_COOLING_CONFIRMATION]: screen<{ reference?: string }>(),
})
