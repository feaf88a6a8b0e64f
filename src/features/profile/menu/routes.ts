import { NAVIGATOR_PROFILE_SECTION, ROUTE_PROFILE_COMPLAIN, ROUTE_PROFILE_SECTION } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const profileSectionRoutes = journey('signedIn', () => import('./ProfileSectionStack'), {
  [NAVIGATOR_PROFILE_SECTION]: ROUTE_PROFILE_SECTION,
  [ROUTE_PROFILE_SECTION]: screen({ entry: true, hub: true }),
  [ROUTE_PROFILE_COMPLAIN]: screen(),
})
