import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Opens over any journey whose request the bank has refused for a limit. */
export const limitErrorRoutes = journey('always', () => import('./LimitErrorStack'), {
  [names.ROUTE_LIMIT_ERROR_SCREEN]: screen<{ errorDetails?: { errorCode?: string | null } }>({ shared: true }),
})
