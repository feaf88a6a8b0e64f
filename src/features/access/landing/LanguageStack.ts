import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { languageRoutes } from './routes'
import LanguageScreen from './screens/LanguageScreen'
import LanguageSwitchConfirmation from './screens/LanguageSwitchConfirmation'
import UserTypeScreen from './screens/UserTypeScreen'

export default stack(languageRoutes, {
  [names.ROUTE_SIGNIN_SCREEN]: LanguageScreen,
  [names.ROUTE_APP_LANGUAGE_SWITCH]: LanguageSwitchConfirmation,
  [names.ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN]: UserTypeScreen,
})
