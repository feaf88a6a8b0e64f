import { ROUTE_MANAGE_DEVICES } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { deviceRoutes } from './routes'
import ManageDevicesScreen from './screens/ManageDevicesScreen'

export default stack(deviceRoutes, { [ROUTE_MANAGE_DEVICES]: ManageDevicesScreen })
