import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { swiftTrackerRoutes } from './routes'
import TrackerDetail from './screens/TrackerDetail'
import TranfersTracker from './screens/TranfersTracker'

export default stack(swiftTrackerRoutes, {
  [names.ROUTE_SWIFT_TRACKER]: TranfersTracker,
  [names.ROUTE_SWIFT_TRACKER_DETAIL]: TrackerDetail,
})
