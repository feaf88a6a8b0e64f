import { ROUTE_KIT } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import KitPage from './KitPage'
import { kitRoutes } from './routes'

export default stack(kitRoutes, { [ROUTE_KIT]: KitPage })
