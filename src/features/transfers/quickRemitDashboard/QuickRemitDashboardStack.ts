import { NAVIGATOR_QR_DASHBOARD, QR_DASHBOARD_DETAILS, ROUTE_QR_DASHBOARD_SI } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { quickRemitDashboardRoutes } from './routes'
import StandardInstruction from './screens/StandardInstruction'
import TrackerDetail from './screens/TrackerDetail'
import TranfersTracker from './screens/TranfersTracker'

export default stack(quickRemitDashboardRoutes, {
  [NAVIGATOR_QR_DASHBOARD]: TranfersTracker,
  [ROUTE_QR_DASHBOARD_SI]: StandardInstruction,
  [QR_DASHBOARD_DETAILS]: TrackerDetail,
})
