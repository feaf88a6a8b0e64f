import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transferHistoryRoutes } from './routes'
import MoneyTransferDashboardScreen from './screens/MoneyTransferDashboardScreen'
import MoneyTransferDetailsScreen from './screens/MoneyTransferDetailsScreen'

export default stack(transferHistoryRoutes, {
  [names.NAVIGATOR_MONEY_TRANSFER_DASHBOARD]: MoneyTransferDashboardScreen,
  [names.NAVIGATOR_MONEY_TRANSFER_DETAILS]: MoneyTransferDetailsScreen,
})
