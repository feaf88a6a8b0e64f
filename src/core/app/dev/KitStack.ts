import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import KitPage from './KitPage'
import { kitRoutes } from './routes'

export default stack(kitRoutes, { [names.ROUTE_KIT]: KitPage })
