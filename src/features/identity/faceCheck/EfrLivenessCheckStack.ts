import {
  ROUTE_LIVENESS_CHECK_LANDING,
  ROUTE_LIVENESS_CHECK_RESULT,
  ROUTE_LIVENESS_CHECK_START,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { LivenessCheckLandingScreen, LivenessCheckResultScreen, LivenessCheckStartScreen } from './livenessScreens'
import { livenessRoutes } from './routes'

export default stack(livenessRoutes, {
  [ROUTE_LIVENESS_CHECK_LANDING]: LivenessCheckLandingScreen,
  [ROUTE_LIVENESS_CHECK_START]: LivenessCheckStartScreen,
  [ROUTE_LIVENESS_CHECK_RESULT]: LivenessCheckResultScreen,
})
