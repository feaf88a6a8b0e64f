import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { gateRoutes } from './routes'
import AppUpdateScreen from './AppUpdateScreen'
import NotificationPermissionScreen from './NotificationPermissionScreen'
import DeepLinkEntitlementGate from '@/core/navigation/DeepLinkEntitlementGate'

export default stack(gateRoutes, {
  [names.APP_UPDATE_SCREEN]: AppUpdateScreen,
  [names.ROUTE_NOTIFICATION_PERMISSION]: NotificationPermissionScreen,
  [names.ROUTE_DEEPLINK_ENT_SCREEN]: DeepLinkEntitlementGate,
})
