import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { webPageRoutes } from './routes'
import RewardsWebView from './screens/RewardsWebView'
import SmilesTransferWebView from './screens/SmilesTransferWebView'

export default stack(webPageRoutes, {
  [names.ROUTE_WEBVIEW_LOAED]: RewardsWebView,
  [names.ROUTE_SMILES_WEBVIEW]: SmilesTransferWebView,
})
