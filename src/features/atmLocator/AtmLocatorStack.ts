import { ATM_LOCATOR_DETAIL, ATM_LOCATOR_LIST } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { atmLocatorRoutes } from './routes'
import LocatorDetailScreen from './screens/LocatorDetailScreen'
import LocatorListScreen from './screens/LocatorListScreen'

export default stack(atmLocatorRoutes, {
  [ATM_LOCATOR_LIST]: LocatorListScreen,
  [ATM_LOCATOR_DETAIL]: LocatorDetailScreen,
})
