import {
  NAVIGATOR_REGISTER_WATCH_STACK,
  ROUTE_CREATE_WATCH_PIN_SCREEN,
  ROUTE_REGISTER_WATCH_SCREEN,
  ROUTE_WATCH_REG_SUCCESS_SCREEN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { BioRegStatus } from './state'

export const watchRoutes = journey('signedIn', () => import('./WatchRegistrationStack'), {
  [NAVIGATOR_REGISTER_WATCH_STACK]: ROUTE_REGISTER_WATCH_SCREEN,
  [ROUTE_REGISTER_WATCH_SCREEN]: screen({ entry: true }),
  [ROUTE_CREATE_WATCH_PIN_SCREEN]: screen(),
  [ROUTE_WATCH_REG_SUCCESS_SCREEN]: screen<{ successStatus?: BioRegStatus }>(),
})
