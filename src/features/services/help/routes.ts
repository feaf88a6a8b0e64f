import { ROUTE_CONTACTFORM_NAVIGATOR, ROUTE_HELP_SCREEN } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const helpRoutes = journey('signedIn', () => import('./HelpStack'), {
  [ROUTE_CONTACTFORM_NAVIGATOR]: ROUTE_HELP_SCREEN,
  [ROUTE_HELP_SCREEN]: screen({ entry: true, hub: true }),
})
