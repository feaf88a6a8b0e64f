import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardlessCashRoutes } from './routes'
import AllRequestsScreen from './screens/AllRequestsScreen'
import CardlessCashPendingRequestsScreen from './screens/CardlessCashPendingRequestsScreen'
import CardlessCashSelectAccountScreen from './screens/CardlessCashSelectAccountScreen'
import CardlessCashWithdrawScreen from './screens/CardlessCashWithdrawScreen'

export default stack(cardlessCashRoutes, {
  [names.ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN]: CardlessCashPendingRequestsScreen,
  [names.ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN]: CardlessCashWithdrawScreen,
  [names.ROUTE_CARDLESS_CASH_SELECT_ACCOUNT_SCREEN]: CardlessCashSelectAccountScreen,
  [names.ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN]: AllRequestsScreen,
})
