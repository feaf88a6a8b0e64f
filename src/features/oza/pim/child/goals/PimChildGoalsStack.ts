import {
  ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING,
  ROUTE_PIMCHILD_COMPLETE_GOAL_REASON,
  ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS,
  ROUTE_PIMCHILD_GOALS_VIEW,
  ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS,
  ROUTE_PIMCHILD_GOAL_DETAILS,
  ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS,
  ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildGoalsRoutes } from '../routes'
import PimChildGoalsScreen from './PimChildGoalsScreen'
import {
  PimChildCloseGoalReasonScreen,
  PimChildCompleteGoalScreen,
  PimChildCompleteGoalSuccessScreen,
} from './completeGoalScreens'
import { PimChildGoalAccountDetailsScreen, PimChildGoalDetailsScreen } from './goalDetailsScreens'
import { PimChildGoalTopUpScreen, PimChildGoalTopUpSuccessScreen } from './topUpScreens'

export default stack(pimChildGoalsRoutes, {
  [ROUTE_PIMCHILD_GOALS_VIEW]: PimChildGoalsScreen,
  [ROUTE_PIMCHILD_GOAL_DETAILS]: PimChildGoalDetailsScreen,
  [ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS]: PimChildGoalAccountDetailsScreen,
  [ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS]: PimChildGoalTopUpScreen,
  [ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS]: PimChildGoalTopUpSuccessScreen,
  [ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING]: PimChildCompleteGoalScreen,
  [ROUTE_PIMCHILD_COMPLETE_GOAL_REASON]: PimChildCloseGoalReasonScreen,
  [ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS]: PimChildCompleteGoalSuccessScreen,
})
