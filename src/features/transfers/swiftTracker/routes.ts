import { NAVIGATOR_SWIFT_TRACKER, ROUTE_SWIFT_TRACKER, ROUTE_SWIFT_TRACKER_DETAIL } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { GpiTransaction } from './state'

export const swiftTrackerRoutes = journey('signedIn', () => import('./SwiftTrackerStack'), {
  [NAVIGATOR_SWIFT_TRACKER]: ROUTE_SWIFT_TRACKER,
  [ROUTE_SWIFT_TRACKER]: screen({ entry: true, hub: true }),
  [ROUTE_SWIFT_TRACKER_DETAIL]: screen<{ trackerDetail: GpiTransaction; activeTab?: number }>(),
})
