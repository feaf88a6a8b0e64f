import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { appNotificationRoutes } from './routes'
import AppNotificationSettingsScreen from './screens/AppNotificationSettingsScreen'

export default stack(appNotificationRoutes, { [names.ROUTE_APP_NOTIFICATION_LIST]: AppNotificationSettingsScreen })
