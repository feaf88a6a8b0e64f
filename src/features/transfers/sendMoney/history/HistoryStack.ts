import { NAVIGATOR_MONEY_TRANSFER_DASHBOARD, NAVIGATOR_MONEY_TRANSFER_DETAILS } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transferHistoryRoutes } from './routes'
import MoneyTransferDashboardScreen from './screens/MoneyTransferDashboardScreen'
import MoneyTransferDetailsScreen from './screens/MoneyTransferDetailsScreen'

export default stack(transferHistoryRoutes, {
  [NAVIGATOR_MONEY_TRANSFER_DASHBOARD]: MoneyTransferDashboardScreen,
  [NAVIGATOR_MONEY_TRANSFER_DETAILS]: MoneyTransferDetailsScreen,
})
