import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const helpRoutes = journey('signedIn', () => import('./HelpStack'), {
  [names.ROUTE_CONTACTFORM_NAVIGATOR]: names.ROUTE_HELP_SCREEN,
  [names.ROUTE_HELP_SCREEN]: screen({ entry: true, needs: null, hub: true }),
})
