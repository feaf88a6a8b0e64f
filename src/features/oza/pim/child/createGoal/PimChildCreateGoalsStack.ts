import {
  ROUTE_PIMCHILD_CREATE_GOALS_DETAILS,
  ROUTE_PIMCHILD_CREATE_GOALS_SELECT,
  ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildCreateGoalsRoutes } from '../routes'
import PimChildSelectGoalScreen from './PimChildSelectGoalScreen'
import { PimChildCreateGoalDetailsScreen, PimChildGoalCreatedScreen } from './createGoalScreens'

export default stack(pimChildCreateGoalsRoutes, {
  [ROUTE_PIMCHILD_CREATE_GOALS_SELECT]: PimChildSelectGoalScreen,
  [ROUTE_PIMCHILD_CREATE_GOALS_DETAILS]: PimChildCreateGoalDetailsScreen,
  [ROUTE_PIMCHILD_CREATE_GOALS_SUCCESS]: PimChildGoalCreatedScreen,
})
