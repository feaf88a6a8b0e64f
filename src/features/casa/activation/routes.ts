import {
  NAVIGATOR_ACCOUNT_ACTIVATION_STACK,
  ROUTE_ACCOUNT_ACTIVATION_SCREEN,
  ROUTE_ACCOUNT_ACTIVATION_SUCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const dormantAccountRoutes = journey('signedIn', () => import('./AccountActivationStack'), {
  [NAVIGATOR_ACCOUNT_ACTIVATION_STACK]: ROUTE_ACCOUNT_ACTIVATION_SCREEN,
  [ROUTE_ACCOUNT_ACTIVATION_SCREEN]: screen<{ accountNumber: string }>(),
  [ROUTE_ACCOUNT_ACTIVATION_SUCESS]: screen<{ error?: boolean }>(),
})
