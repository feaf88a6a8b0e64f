import { ROUTE_SMILES_WEBVIEW, ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { webPageRoutes } from './routes'
import RewardsWebView from './screens/RewardsWebView'
import SmilesTransferWebView from './screens/SmilesTransferWebView'

export default stack(webPageRoutes, {
  [ROUTE_WEBVIEW_LOAED]: RewardsWebView,
  [ROUTE_SMILES_WEBVIEW]: SmilesTransferWebView,
})
