import { ROUTE_SWIFT_TRACKER, ROUTE_SWIFT_TRACKER_DETAIL } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { swiftTrackerRoutes } from './routes'
import TrackerDetail from './screens/TrackerDetail'
import TranfersTracker from './screens/TranfersTracker'

export default stack(swiftTrackerRoutes, {
  [ROUTE_SWIFT_TRACKER]: TranfersTracker,
  [ROUTE_SWIFT_TRACKER_DETAIL]: TrackerDetail,
})
