import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { deviceRoutes } from './routes'
import ManageDevicesScreen from './screens/ManageDevicesScreen'

export default stack(deviceRoutes, { [names.ROUTE_MANAGE_DEVICES]: ManageDevicesScreen })
