import { NAVIGATOR_BIOMETRIC_REGISTER, ROUTE_MANAGE_DEVICES } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Also for a customer who is not let in yet, and has too many devices to add this one. */
export const deviceRoutes = journey('always', () => import('./DevicesStack'), {
  [NAVIGATOR_BIOMETRIC_REGISTER]: ROUTE_MANAGE_DEVICES,
  [ROUTE_MANAGE_DEVICES]: screen<{ navigationFunc?: () => void }>({ entry: true, hub: true }),
})
