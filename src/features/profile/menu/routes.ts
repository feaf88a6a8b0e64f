import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const profileSectionRoutes = journey('signedIn', () => import('./ProfileSectionStack'), {
  [names.NAVIGATOR_PROFILE_SECTION]: names.ROUTE_PROFILE_SECTION,
  [names.ROUTE_PROFILE_SECTION]: screen({ entry: true, needs: null, hub: true }),
  [names.ROUTE_PROFILE_COMPLAIN]: screen(),
})
