import { ROUTE_UPDATE_PASSWORD, ROUTE_USERNAME_RESET } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { credentialRoutes } from './routes'
import ChangeUsernameScreen from './screens/ChangeUsernameScreen'
import UpdatePasswordScreen from './screens/UpdatePasswordScreen'

export default stack(credentialRoutes, {
  [ROUTE_UPDATE_PASSWORD]: UpdatePasswordScreen,
  [ROUTE_USERNAME_RESET]: ChangeUsernameScreen,
})
