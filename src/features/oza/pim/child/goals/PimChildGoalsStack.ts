/*
 * Binds the route names of the child's goals area to their screens, from the goals view through
 * top-up to completing or closing a goal. The two bare imports at the top bind no names and are
 * there for what they do when loaded.
 */
import '../texts'
import '@/features/products/page/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildGoalsRoutes } from '../routes'
import PimChildCloseGoalReasonScreen from './screens/PimChildCloseGoalReasonScreen'
import PimChildCompleteGoalScreen from './screens/PimChildCompleteGoalScreen'
import PimChildCompleteGoalSuccessScreen from './screens/PimChildCompleteGoalSuccessScreen'
import PimChildGoalAccountDetailsScreen from './screens/PimChildGoalAccountDetailsScreen'
import PimChildGoalDetailsScreen from './screens/PimChildGoalDetailsScreen'
import PimChildGoalTopUpScreen from './screens/PimChildGoalTopUpScreen'
import PimChildGoalTopUpSuccessScreen from './screens/PimChildGoalTopUpSuccessScreen'
import PimChildGoalsScreen from './screens/PimChildGoalsScreen'

/**
 * Completing and closing share the landing and success routes, where the screens tell them apart
 * by the type in the route parameters. The reason route is entered from the closing side of the
 * landing screen. A new route needs an entry here under its name constant.
 */
export default stack(pimChildGoalsRoutes, {
  [names.ROUTE_PIMCHILD_GOALS_VIEW]: PimChildGoalsScreen,
  [names.ROUTE_PIMCHILD_GOAL_DETAILS]: PimChildGoalDetailsScreen,
  [names.ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS]: PimChildGoalAccountDetailsScreen,
  [names.ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS]: PimChildGoalTopUpScreen,
  [names.ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS]: PimChildGoalTopUpSuccessScreen,
  [names.ROUTE_PIMCHILD_COMPLETE_GOAL_LANDING]: PimChildCompleteGoalScreen,
  [names.ROUTE_PIMCHILD_COMPLETE_GOAL_REASON]: PimChildCloseGoalReasonScreen,
  [names.ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS]: PimChildCompleteGoalSuccessScreen,
})
