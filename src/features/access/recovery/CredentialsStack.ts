import '../registration/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { credentialRoutes } from './routes'
import ChangeUsernameScreen from './screens/ChangeUsernameScreen'
import UpdatePasswordScreen from './screens/UpdatePasswordScreen'

export default stack(credentialRoutes, {
  [names.ROUTE_UPDATE_PASSWORD]: UpdatePasswordScreen,
  [names.ROUTE_USERNAME_RESET]: ChangeUsernameScreen,
})
