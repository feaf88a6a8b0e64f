import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { rmInfoRoutes } from './routes'
import RmInfoScreen from './screens/RmInfoScreen'

export default stack(rmInfoRoutes, { [names.ROUTE_RM_INFO_SCREEN]: RmInfoScreen })
