import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { customiseRoutes } from './routes'
import CustomizeDashboardScreen from './screens/CustomizeDashboardScreen'

export default stack(customiseRoutes, {
  [names.ROUTE_DASHBOARD_CUSTOMIZE]: CustomizeDashboardScreen,
})
