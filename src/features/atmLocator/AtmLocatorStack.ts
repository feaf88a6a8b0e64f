import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { atmLocatorRoutes } from './routes'
import LocatorDetailScreen from './screens/LocatorDetailScreen'
import LocatorListScreen from './screens/LocatorListScreen'

export default stack(atmLocatorRoutes, {
  [names.ATM_LOCATOR_LIST]: LocatorListScreen,
  [names.ATM_LOCATOR_DETAIL]: LocatorDetailScreen,
})
