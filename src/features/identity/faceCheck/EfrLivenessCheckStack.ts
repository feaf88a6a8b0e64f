import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { livenessRoutes } from './routes'
import LivenessCheckLandingScreen from './screens/LivenessCheckLandingScreen'
import LivenessCheckResultScreen from './screens/LivenessCheckResultScreen'
import LivenessCheckStartScreen from './screens/LivenessCheckStartScreen'

export default stack(livenessRoutes, {
  [names.ROUTE_LIVENESS_CHECK_LANDING]: LivenessCheckLandingScreen,
  [names.ROUTE_LIVENESS_CHECK_START]: LivenessCheckStartScreen,
  [names.ROUTE_LIVENESS_CHECK_RESULT]: LivenessCheckResultScreen,
})
