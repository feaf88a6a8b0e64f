import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { LocationRecord } from './state'

export const atmLocatorRoutes = journey('always', () => import('./AtmLocatorStack'), {
  [names.NAVIGATOR_ATM_LOCATOR]: names.ATM_LOCATOR_LIST,
  /** `activeTab: 1` shows the branches. */
  [names.ATM_LOCATOR_LIST]: screen<{ activeTab?: number }>({
    entry: true,
    needs: ActionKeys.SERVICES_ATMBRANCHLOCATOR_VIEW,
  }),
  [names.ATM_LOCATOR_DETAIL]: screen<{ bankDetail: LocationRecord }>({ shared: true }),
})
