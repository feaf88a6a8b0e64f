import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildCreateGoalsRoutes } from '../routes'
import PimChildCreateGoalDetailsScreen from './screens/PimChildCreateGoalDetailsScreen'
import PimChildGoalCreatedScreen from './screens/PimChildGoalCreatedScreen'
import PimChildSelectGoalScreen from './screens/PimChildSelectGoalScreen'

export default stack(pimChildCreateGoalsRoutes, {
  [names.ROUTE_PIMCHILD_CREATE_GOALS_SELECT]: PimChildSelectGoalScreen,
  [names.ROUTE_PIMCHILD_CREATE_GOALS_DETAILS]: PimChildCreateGoalDetailsScreen,
  [names.ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS]: PimChildGoalCreatedScreen,
})
