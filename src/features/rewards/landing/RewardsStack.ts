import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import OrvanaTNC from '../shared/screens/OrvanaTNC'
import PointsTNC from '../shared/screens/PointsTNC'
import OrvanaStatement from '../statement/screens/OrvanaStatement'
import OrvanaStatementTransactionView from '../statement/screens/OrvanaStatementTransactionView'
import { rewardsRoutes } from './routes'
import NotEnoughPoints from './screens/NotEnoughPoints'
import NotEnoughPointsToPay from './screens/NotEnoughPointsToPay'
import RewardsFeatureList from './screens/RewardsFeatureList'
import RewardsPage from './screens/RewardsPage'

export default stack(rewardsRoutes, {
  [names.ROUTE_REWARDS_LANDING_PAGE]: withGraphQLClient(RewardsPage),
  [names.ROUTE_REWARDS_FEATURE_LIST_PAGE]: withGraphQLClient(RewardsFeatureList),
  [names.ROUTE_NOT_ENOUGH_REWARDS_PAGE]: NotEnoughPoints,
  [names.ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE]: NotEnoughPointsToPay,
  [names.ROUTE_REWARDS_ORVANA_STATEMENT]: OrvanaStatement,
  [names.ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW]: OrvanaStatementTransactionView,
  [names.ROUTE_ORVANA_TNC]: OrvanaTNC,
  [names.ROUTE_POINTS_TNC]: PointsTNC,
})
