import {
  ROUTE_APP_LANGUAGE_SWITCH,
  ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN,
  ROUTE_SIGNIN_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { languageRoutes } from './routes'
import LanguageScreen from './screens/LanguageScreen'
import LanguageSwitchConfirmation from './screens/LanguageSwitchConfirmation'
import UserTypeScreen from './screens/UserTypeScreen'

export default stack(languageRoutes, {
  [ROUTE_SIGNIN_SCREEN]: LanguageScreen,
  [ROUTE_APP_LANGUAGE_SWITCH]: LanguageSwitchConfirmation,
  [ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN]: UserTypeScreen,
})
