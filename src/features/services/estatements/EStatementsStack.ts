import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { estatementRouteMap } from './routes'
import EStatementListScreen from './screens/EStatementListScreen'
import EStatementSubscribeOrManageScreen from './screens/EStatementSubscribeOrManageScreen'
import EStatementSubscriptionFormScreen from './screens/EStatementSubscriptionFormScreen'

export default stack(estatementRouteMap, {
  [names.ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN]: EStatementSubscribeOrManageScreen,
  [names.ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM]: EStatementSubscriptionFormScreen,
  [names.ROUTE_ESTATEMENT_LIST]: EStatementListScreen,
})
