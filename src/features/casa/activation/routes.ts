import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const dormantAccountRoutes = journey('signedIn', () => import('./AccountActivationStack'), {
  [names.NAVIGATOR_ACCOUNT_ACTIVATION_STACK]: names.ROUTE_ACCOUNT_ACTIVATION_SCREEN,
  [names.ROUTE_ACCOUNT_ACTIVATION_SCREEN]: screen<{ accountNumber: string }>(),
  [names.ROUTE_ACCOUNT_ACTIVATION_SUCESS]: screen<{ error?: boolean }>(),
})
