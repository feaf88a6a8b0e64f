import { ATM_LOCATOR_DETAIL, ATM_LOCATOR_LIST, NAVIGATOR_ATM_LOCATOR } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { LocationRecord } from './state'

export const atmLocatorRoutes = journey('always', () => import('./AtmLocatorStack'), {
  [NAVIGATOR_ATM_LOCATOR]: ATM_LOCATOR_LIST,
  /** Tab 1 has the branches. */
  [ATM_LOCATOR_LIST]: screen<{ activeTab?: number }>({ entry: true }),
  [ATM_LOCATOR_DETAIL]: screen<{ bankDetail: LocationRecord }>({ shared: true }),
})
