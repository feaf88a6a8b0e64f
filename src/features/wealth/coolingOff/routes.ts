import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const coolingOffRoutes = journey('signedIn', () => import('./CoolingOffPeriodStack'), {
  [names.NAVIGATOR_COOLING_OFFPERIOD]: names.ROUTE_CONSENT_FORM,
  [names.ROUTE_CONSENT_FORM]: screen({ entry: true, needs: ActionKeys.INVESTMENT_COOLING_OFFPERIOD }),
  [names.ROUTE_COOLING_CONFIRMATION]: screen<{ reference?: string }>(),
})
