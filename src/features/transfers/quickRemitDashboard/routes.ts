import {
  NAVIGATOR_QR_DASHBOARD,
  QR_DASHBOARD_DETAILS,
  ROUTE_QR_DASHBOARD,
  ROUTE_QR_DASHBOARD_SI,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { QuickRemitTransfer } from './state'

export const quickRemitDashboardRoutes = journey('signedIn', () => import('./QuickRemitDashboardStack'), {
  [ROUTE_QR_DASHBOARD]: NAVIGATOR_QR_DASHBOARD,
  [NAVIGATOR_QR_DASHBOARD]: screen({ entry: true, hub: true }),
  [ROUTE_QR_DASHBOARD_SI]: screen<{ trackerDetail: QuickRemitTransfer }>(),
  [QR_DASHBOARD_DETAILS]: screen<{
    trackerDetail?: QuickRemitTransfer
    /** The standing instruction of which it is an execution. */
    parentTrakerDetail?: QuickRemitTransfer
    activeTab?: number
  }>(),
})
