import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { m2mRoutes } from './routes'
import M2MAmountScreen from './screens/M2MAmountScreen'
import M2MEnterMobileScreen from './screens/M2MEnterMobileScreen'
import M2MRegistrationFormScreen from './screens/M2MRegistrationFormScreen'
import M2MRegistrationIntroScreen from './screens/M2MRegistrationIntroScreen'
import M2MSettingsEditScreen from './screens/M2MSettingsEditScreen'
import M2MSettingsScreen from './screens/M2MSettingsScreen'
import M2MSuccessScreen from './screens/M2MSuccessScreen'
import M2MTransactionListScreen from './screens/M2MTransactionListScreen'
import M2MWelcomeScreen from './screens/M2MWelcomeScreen'

export default stack(m2mRoutes, {
  [names.ROUTE_M2M_REGISTRATION_INRO]: M2MRegistrationIntroScreen,
  [names.ROUTE_M2M_REGISTRATION_FORM]: M2MRegistrationFormScreen,
  [names.ROUTE_M2M_WELCOME_SCREEN]: M2MWelcomeScreen,
  [names.ROUTE_M2M_GENERATION_TRANSACTION_LIST]: M2MTransactionListScreen,
  [names.ROUTE_M2M_GENERATION_ENTER_MOBILE]: M2MEnterMobileScreen,
  [names.ROUTE_M2M_REQUEST_GENERATION_AMOUNT]: M2MAmountScreen,
  [names.ROUTE_M2M_REQUEST_GENERATION_SUCCESS]: M2MSuccessScreen,
  [names.ROUTE_M2M_SETTINGS]: M2MSettingsScreen,
  [names.ROUTE_M2M_SETTINGS_EDIT]: M2MSettingsEditScreen,
})
