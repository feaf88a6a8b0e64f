import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import TermsAndConditionsScreen from '../older/loginSetup/screens/TermsAndConditionsScreen'
import { termsRoutes } from './routes'
import SuggestResetScreen from './screens/SuggestResetScreen'
import TncAcceptanceScreen from './screens/TncAcceptanceScreen'

export default stack(termsRoutes, {
  [names.ROUTE_TnC]: TncAcceptanceScreen,
  [names.ACCEPT_TERMS_AND_CONDITIONS_SCREEN]: TermsAndConditionsScreen,
  [names.ROUTE_RESET]: SuggestResetScreen,
})
