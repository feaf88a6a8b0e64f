import { ROUTE_LIMIT_MANAGEMENT_LISTING, ROUTE_LIMIT_MANAGEMENT_VIEW } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { limitManagementRoutes } from './routes'
import LimitManagementListScreen from './screens/LimitManagementListScreen'
import LimitManagementViewScreen from './screens/LimitManagementViewScreen'

export default stack(limitManagementRoutes, {
  [ROUTE_LIMIT_MANAGEMENT_LISTING]: LimitManagementListScreen,
  [ROUTE_LIMIT_MANAGEMENT_VIEW]: LimitManagementViewScreen,
})
