import { ROUTE_KYS_DETAILS, ROUTE_KYS_LIST } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { knowYourSavingsRoutes } from '../routes'
import { KnowYourSavingsDetailsScreen, KnowYourSavingsListScreen } from './screens'

export default stack(knowYourSavingsRoutes, {
  [ROUTE_KYS_LIST]: KnowYourSavingsListScreen,
  [ROUTE_KYS_DETAILS]: KnowYourSavingsDetailsScreen,
})
