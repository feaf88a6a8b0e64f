import {
  ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE,
  ROUTE_NOT_ENOUGH_REWARDS_PAGE,
  ROUTE_ORVANA_TNC,
  ROUTE_POINTS_TNC,
  ROUTE_REWARDS_FEATURE_LIST_PAGE,
  ROUTE_REWARDS_LANDING_PAGE,
  ROUTE_REWARDS_ORVANA_STATEMENT,
  ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { OrvanaTNC, PointsTNC } from '../components/terms'
import OrvanaStatement from '../statement/screens/OrvanaStatement'
import OrvanaStatementTransactionView from '../statement/screens/OrvanaStatementTransactionView'
import { rewardsRoutes } from './routes'
import { NotEnoughPoints, NotEnoughPointsToPay } from './screens/notEnough'
import RewardsFeatureList from './screens/RewardsFeatureList'
import RewardsPage from './screens/RewardsPage'

export default stack(rewardsRoutes, {
  [ROUTE_REWARDS_LANDING_PAGE]: withGraphQLClient(RewardsPage),
  [ROUTE_REWARDS_FEATURE_LIST_PAGE]: withGraphQLClient(RewardsFeatureList),
  [ROUTE_NOT_ENOUGH_REWARDS_PAGE]: NotEnoughPoints,
  [ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE]: NotEnoughPointsToPay,
  [ROUTE_REWARDS_ORVANA_STATEMENT]: OrvanaStatement,
  [ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW]: OrvanaStatementTransactionView,
  [ROUTE_ORVANA_TNC]: OrvanaTNC,
  [ROUTE_POINTS_TNC]: PointsTNC,
})
