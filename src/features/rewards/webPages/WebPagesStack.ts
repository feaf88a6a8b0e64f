import { ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { webPageRoutes } from './routes'
import RewardsWebView from './screens/RewardsWebView'

export default stack(webPageRoutes, {
  [ROUTE_WEBVIEW_LOAED]: RewardsWebView,
})
