import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import PimParentChildAccountScreen from './account/screens/PimParentChildAccountScreen'
import PimParentGoalDetailsScreen from './goals/screens/PimParentGoalDetailsScreen'
import PimParentGoalsScreen from './goals/screens/PimParentGoalsScreen'
import PimParentChallengeActionScreen from './requests/screens/PimParentChallengeActionScreen'
import PimParentNotificationsScreen from './requests/screens/PimParentNotificationsScreen'
import { pimParentRoutes } from './routes'
import PimParentAddTaskReviewScreen from './tasks/screens/PimParentAddTaskReviewScreen'
import PimParentAddTaskScreen from './tasks/screens/PimParentAddTaskScreen'
import PimParentAddTaskSuccessScreen from './tasks/screens/PimParentAddTaskSuccessScreen'
import PimParentChildTasksScreen from './tasks/screens/PimParentChildTasksScreen'
import PimParentChooseTaskScreen from './tasks/screens/PimParentChooseTaskScreen'
import PimParentCustomTaskScreen from './tasks/screens/PimParentCustomTaskScreen'
import PimParentTaskDetailsScreen from './tasks/screens/PimParentTaskDetailsScreen'
import PimParentTaskTypeScreen from './tasks/screens/PimParentTaskTypeScreen'
import PocketMoneyReviewScreen from './transfer/screens/PocketMoneyReviewScreen'
import PocketMoneyScreen from './transfer/screens/PocketMoneyScreen'
import PocketMoneySuccessScreen from './transfer/screens/PocketMoneySuccessScreen'
import SendMoneyToTeenScreen from './transfer/screens/SendMoneyToTeenScreen'
import SendMoneyToTeenSuccessScreen from './transfer/screens/SendMoneyToTeenSuccessScreen'

export default stack(pimParentRoutes, {
  [names.ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW]: PimParentChildAccountScreen,
  [names.ROUTE_PIMPARENT_CHILD_TASKS]: PimParentChildTasksScreen,
  [names.ROUTE_PIMPARENT_CHOOSE_TASK]: PimParentChooseTaskScreen,
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK]: PimParentAddTaskScreen,
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE]: PimParentTaskTypeScreen,
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS]: PimParentCustomTaskScreen,
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW]: PimParentAddTaskReviewScreen,
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS]: PimParentAddTaskSuccessScreen,
  [names.ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN]: PimParentTaskDetailsScreen,
  [names.ROUTE_PIMPARENT_NOTIFICATIONS_LIST]: PimParentNotificationsScreen,
  [names.ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN]: PimParentChallengeActionScreen,
  [names.ROUTE_PIMPARENT_VIEW_GOALS]: PimParentGoalsScreen,
  [names.ROUTE_PIMPARENT_VIEW_GOALS_DETAILS]: PimParentGoalDetailsScreen,
  [names.ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY]: PocketMoneyScreen,
  [names.ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW]: PocketMoneyReviewScreen,
  [names.ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS]: PocketMoneySuccessScreen,
  [names.ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS]: SendMoneyToTeenScreen,
  [names.ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS]: SendMoneyToTeenSuccessScreen,
})
