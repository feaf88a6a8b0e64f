import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transactionAlertsRoutes } from './routes'
import TransactionAlertsScreen from './screens/TransactionAlertsScreen'

export default stack(transactionAlertsRoutes, { [names.ROUTE_TRANSACTION_ALERTS_SCREEN]: TransactionAlertsScreen })
