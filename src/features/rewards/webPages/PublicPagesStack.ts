import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { publicPageRoutes } from './routes'
import ReferAndEarnWebView from './screens/ReferAndEarnWebView'
import VelmoraOffersWebView from './screens/VelmoraOffersWebView'

export default stack(publicPageRoutes, {
  [names.ROUTE_REFER_AND_EARN]: ReferAndEarnWebView,
  [names.ROUTE_VELMORA_OFFERS]: VelmoraOffersWebView,
})
