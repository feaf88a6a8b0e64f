import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { QuickRemitTransfer } from './state'

export const quickRemitDashboardRoutes = journey('signedIn', () => import('./QuickRemitDashboardStack'), {
  [names.ROUTE_QR_DASHBOARD]: names.NAVIGATOR_QR_DASHBOARD,
  [names.NAVIGATOR_QR_DASHBOARD]: screen({ entry: true, needs: ActionKeys.MONEYTRANSFERS_VIEW, hub: true }),
  [names.ROUTE_QR_DASHBOARD_SI]: screen<{ trackerDetail: QuickRemitTransfer }>(),
  [names.QR_DASHBOARD_DETAILS]: screen<{
    trackerDetail?: QuickRemitTransfer
    /** The standing instruction that has made this transfer. */
    parentTrakerDetail?: QuickRemitTransfer
    activeTab?: number
  }>(),
})
