import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { watchRoutes } from './routes'
import CreateWatchPinScreen from './screens/CreateWatchPinScreen'
import RegisterWatchScreen from './screens/RegisterWatchScreen'
import WatchRegistrationResultScreen from './screens/WatchRegistrationResultScreen'

export default stack(watchRoutes, {
  [names.ROUTE_REGISTER_WATCH_SCREEN]: RegisterWatchScreen,
  [names.ROUTE_CREATE_WATCH_PIN_SCREEN]: CreateWatchPinScreen,
  [names.ROUTE_WATCH_REG_SUCCESS_SCREEN]: WatchRegistrationResultScreen,
})
