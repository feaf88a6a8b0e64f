import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AddressType, CustomerProfile } from './state'

export const profileDetailsRoutes = journey('signedIn', () => import('./ProfileDetailsStack'), {
  [names.NAVIGATOR_PROFILE_DETAILS]: names.ROUTE_PROFILE,
  [names.ROUTE_PROFILE]: screen<{ isUpdated?: boolean }>({ entry: true, needs: null, hub: true }),
  [names.ROUTE_UPDATE_ADDRESS]: screen<{ type: AddressType; profile: CustomerProfile }>(),
})
