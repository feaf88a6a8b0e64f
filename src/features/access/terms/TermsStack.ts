import { ACCEPT_TERMS_AND_CONDITIONS_SCREEN, ROUTE_RESET, ROUTE_TnC } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { termsRoutes } from './routes'
import SuggestResetScreen from './screens/SuggestResetScreen'
import TermsAndConditionsScreen from '../older/loginSetup/screens/TermsAndConditionsScreen'
import TncAcceptanceScreen from './screens/TncAcceptanceScreen'

export default stack(termsRoutes, {
  [ROUTE_TnC]: TncAcceptanceScreen,
  [ACCEPT_TERMS_AND_CONDITIONS_SCREEN]: TermsAndConditionsScreen,
  [ROUTE_RESET]: SuggestResetScreen,
})
