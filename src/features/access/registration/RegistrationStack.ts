import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import RetrieveUsernameScreen from '../recovery/screens/RetrieveUsernameScreen'
import TempUserCardAuthScreen from '../recovery/screens/TempUserCardAuthScreen'
import AuthCardDetailsScreen from './older/screens/AuthCardDetailsScreen'
import { registrationRoutes } from './routes'
import CardAuthScreen from './screens/CardAuthScreen'
import CreateUsernameScreen from './screens/CreateUsernameScreen'
import SetPasswordScreen from './screens/SetPasswordScreen'

export default stack(registrationRoutes, {
  [names.ROUTE_CARD_AUTH]: CardAuthScreen,
  [names.ROUTE_SIGNUP_ENTER_CARD_DETAILS]: AuthCardDetailsScreen,
  [names.ROUTE_CARD_AUTH_TMP_DBC]: TempUserCardAuthScreen,
  [names.ROUTE_SIGNUP_USERNAME]: CreateUsernameScreen,
  [names.ROUTE_SET_PASSWORD]: SetPasswordScreen,
  [names.ROUTE_RETRIEVE_UN_CARD_CONFIRMATION]: RetrieveUsernameScreen,
})
