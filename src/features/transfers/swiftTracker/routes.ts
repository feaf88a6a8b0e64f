import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { GpiTransaction } from './state'

export const swiftTrackerRoutes = journey('signedIn', () => import('./SwiftTrackerStack'), {
  [names.NAVIGATOR_SWIFT_TRACKER]: names.ROUTE_SWIFT_TRACKER,
  [names.ROUTE_SWIFT_TRACKER]: screen({ entry: true, needs: ActionKeys.MONEYTRANSFERS_VIEW, hub: true }),
  [names.ROUTE_SWIFT_TRACKER_DETAIL]: screen<{ trackerDetail: GpiTransaction; activeTab?: number }>(),
})
