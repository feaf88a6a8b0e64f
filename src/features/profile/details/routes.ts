import { NAVIGATOR_PROFILE_DETAILS, ROUTE_PROFILE, ROUTE_UPDATE_ADDRESS } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AddressType, CustomerProfile } from './state'

export const profileDetailsRoutes = journey('signedIn', () => import('./ProfileDetailsStack'), {
  [NAVIGATOR_PROFILE_DETAILS]: ROUTE_PROFILE,
  [ROUTE_PROFILE]: screen<{ isUpdated?: boolean }>({ entry: true, hub: true }),
  [ROUTE_UPDATE_ADDRESS]: screen<{ type: AddressType; profile: CustomerProfile }>(),
})
