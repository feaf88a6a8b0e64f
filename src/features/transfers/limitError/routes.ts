import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Opens on top of any journey whose request was refused because of a limit. */
export const limitErrorRoutes = journey('always', () => import('./LimitErrorStack'), {
  [names.ROUTE_LIMIT_ERROR_SCREEN]: screen<{ errorDetails?: { errorCode?: string | null } }>({ shared: true }),
})
