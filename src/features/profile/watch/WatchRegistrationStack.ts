import {
  ROUTE_CREATE_WATCH_PIN_SCREEN,
  ROUTE_REGISTER_WATCH_SCREEN,
  ROUTE_WATCH_REG_SUCCESS_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { watchRoutes } from './routes'
import CreateWatchPinScreen from './screens/CreateWatchPinScreen'
import RegisterWatchScreen from './screens/RegisterWatchScreen'
import WatchRegistrationResultScreen from './screens/WatchRegistrationResultScreen'

export default stack(watchRoutes, {
  [ROUTE_REGISTER_WATCH_SCREEN]: RegisterWatchScreen,
  [ROUTE_CREATE_WATCH_PIN_SCREEN]: CreateWatchPinScreen,
  [ROUTE_WATCH_REG_SUCCESS_SCREEN]: WatchRegistrationResultScreen,
})
