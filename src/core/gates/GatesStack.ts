import {
  APP_UPDATE_SCREEN,
  ROUTE_DEEPLINK_ENT_SCREEN,
  ROUTE_NOTIFICATION_PERMISSION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { gateRoutes } from './routes'
import AppUpdateScreen from './AppUpdateScreen'
import NotificationPermissionScreen from './NotificationPermissionScreen'
import DeepLinkEntitlementGate from '@/core/navigation/DeepLinkEntitlementGate'

export default stack(gateRoutes, {
  [APP_UPDATE_SCREEN]: AppUpdateScreen,
  [ROUTE_NOTIFICATION_PERMISSION]: NotificationPermissionScreen,
  [ROUTE_DEEPLINK_ENT_SCREEN]: DeepLinkEntitlementGate,
})
