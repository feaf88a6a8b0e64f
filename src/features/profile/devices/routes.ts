import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Also needed during sign-in, by customers with too many devices to add this one. */
export const deviceRoutes = journey('withSession', () => import('./DevicesStack'), {
  [names.NAVIGATOR_BIOMETRIC_REGISTER]: names.ROUTE_MANAGE_DEVICES,
  [names.ROUTE_MANAGE_DEVICES]: screen<{ navigationFunc?: () => void }>({ entry: true, needs: null, hub: true }),
})
