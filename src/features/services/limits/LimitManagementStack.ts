import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { limitManagementRoutes } from './routes'
import LimitManagementListScreen from './screens/LimitManagementListScreen'
import LimitManagementViewScreen from './screens/LimitManagementViewScreen'

export default stack(limitManagementRoutes, {
  [names.ROUTE_LIMIT_MANAGEMENT_LISTING]: LimitManagementListScreen,
  [names.ROUTE_LIMIT_MANAGEMENT_VIEW]: LimitManagementViewScreen,
})
