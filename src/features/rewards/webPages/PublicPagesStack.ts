import { ROUTE_REFER_AND_EARN, ROUTE_VELMORA_OFFERS } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { publicPageRoutes } from './routes'
import { ReferAndEarnWebView, VelmoraOffersWebView } from './screens/publicPages'

export default stack(publicPageRoutes, {
  [ROUTE_REFER_AND_EARN]: ReferAndEarnWebView,
  [ROUTE_VELMORA_OFFERS]: VelmoraOffersWebView,
})
