import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { knowYourSavingsRoutes } from '../routes'
import KnowYourSavingsDetailsScreen from './screens/KnowYourSavingsDetailsScreen'
import KnowYourSavingsListScreen from './screens/KnowYourSavingsListScreen'

export default stack(knowYourSavingsRoutes, {
  [names.ROUTE_KYS_LIST]: KnowYourSavingsListScreen,
  [names.ROUTE_KYS_DETAILS]: KnowYourSavingsDetailsScreen,
})
