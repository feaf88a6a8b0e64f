import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { BioRegStatus } from './state'

export const watchRoutes = journey('signedIn', () => import('./WatchRegistrationStack'), {
  [names.NAVIGATOR_REGISTER_WATCH_STACK]: names.ROUTE_REGISTER_WATCH_SCREEN,
  [names.ROUTE_REGISTER_WATCH_SCREEN]: screen({ entry: true, needs: ActionKeys.IWATCH_REGISTRATION }),
  [names.ROUTE_CREATE_WATCH_PIN_SCREEN]: screen(),
  [names.ROUTE_WATCH_REG_SUCCESS_SCREEN]: screen<{ successStatus?: BioRegStatus }>(),
})
