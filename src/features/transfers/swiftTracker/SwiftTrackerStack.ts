import '../tracking/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { swiftTrackerRoutes } from './routes'
import SwiftTracker from './screens/SwiftTracker'
import SwiftTrackerDetail from './screens/SwiftTrackerDetail'

export default stack(swiftTrackerRoutes, {
  [names.ROUTE_SWIFT_TRACKER]: SwiftTracker,
  [names.ROUTE_SWIFT_TRACKER_DETAIL]: SwiftTrackerDetail,
})
