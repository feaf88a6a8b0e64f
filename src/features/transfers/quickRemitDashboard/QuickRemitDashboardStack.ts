import '../tracking/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { quickRemitDashboardRoutes } from './routes'
import StandardInstruction from './screens/StandardInstruction'
import TrackerDetail from './screens/TrackerDetail'
import TranfersTracker from './screens/TranfersTracker'

export default stack(quickRemitDashboardRoutes, {
  [names.NAVIGATOR_QR_DASHBOARD]: TranfersTracker,
  [names.ROUTE_QR_DASHBOARD_SI]: StandardInstruction,
  [names.QR_DASHBOARD_DETAILS]: TrackerDetail,
})
