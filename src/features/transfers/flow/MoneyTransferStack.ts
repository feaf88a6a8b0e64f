import './texts'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import {
  ROUTE_MT_ACCOUNT,
  ROUTE_MT_PROMOS,
  ROUTE_MT_RESULT,
  ROUTE_MT_REVIEW,
  ROUTE_MT_TRANSACTION_AMOUNT,
  ROUTE_TRANSFERS_LANDING,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transferRoutes } from './routes'
import MtAccountScreen from './screens/MtAccountScreen'
import MtPromosScreen from './screens/MtPromosScreen'
import MtResultScreen from './screens/MtResultScreen'
import MtReviewScreen from './screens/MtReviewScreen'
import MtTransactionAmountScreen from './screens/MtTransactionAmountScreen'
import TransfersLandingScreen from './screens/TransfersLandingScreen'
import TransfersTab from './screens/TransfersTab'

export default stack(transferRoutes, {
  [BottomNavs.Transfers]: TransfersTab,
  [ROUTE_TRANSFERS_LANDING]: TransfersLandingScreen,
  [ROUTE_MT_ACCOUNT]: MtAccountScreen,
  [ROUTE_MT_TRANSACTION_AMOUNT]: MtTransactionAmountScreen,
  [ROUTE_MT_PROMOS]: MtPromosScreen,
  [ROUTE_MT_REVIEW]: MtReviewScreen,
  [ROUTE_MT_RESULT]: MtResultScreen,
})
