import {
  ROUTE_CARD_AUTH,
  ROUTE_CARD_AUTH_TMP_DBC,
  ROUTE_RETRIEVE_UN_CARD_CONFIRMATION,
  ROUTE_SET_PASSWORD,
  ROUTE_SIGNUP_ENTER_CARD_DETAILS,
  ROUTE_SIGNUP_USERNAME,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { registrationRoutes } from './routes'
import RetrieveUsernameScreen from '../recovery/screens/RetrieveUsernameScreen'
import TempUserCardAuthScreen from '../recovery/screens/TempUserCardAuthScreen'
import AuthCardDetailsScreen from './older/screens/AuthCardDetailsScreen'
import CardAuthScreen from './screens/CardAuthScreen'
import CreateUsernameScreen from './screens/CreateUsernameScreen'
import SetPasswordScreen from './screens/SetPasswordScreen'

export default stack(registrationRoutes, {
  [ROUTE_CARD_AUTH]: CardAuthScreen,
  [ROUTE_SIGNUP_ENTER_CARD_DETAILS]: AuthCardDetailsScreen,
  [ROUTE_CARD_AUTH_TMP_DBC]: TempUserCardAuthScreen,
  [ROUTE_SIGNUP_USERNAME]: CreateUsernameScreen,
  [ROUTE_SET_PASSWORD]: SetPasswordScreen,
  [ROUTE_RETRIEVE_UN_CARD_CONFIRMATION]: RetrieveUsernameScreen,
})
