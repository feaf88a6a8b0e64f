import {
  ROUTE_PIMPARENT_ADD_NEW_TASK,
  ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS,
  ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW,
  ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS,
  ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE,
  ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN,
  ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN,
  ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW,
  ROUTE_PIMPARENT_CHILD_TASKS,
  ROUTE_PIMPARENT_CHOOSE_TASK,
  ROUTE_PIMPARENT_NOTIFICATIONS_LIST,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS,
  ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS,
  ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS,
  ROUTE_PIMPARENT_VIEW_GOALS,
  ROUTE_PIMPARENT_VIEW_GOALS_DETAILS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { PimParentChildAccountScreen } from './account/PimParentChildAccountScreen'
import { PimParentGoalDetailsScreen, PimParentGoalsScreen } from './goals/goalScreens'
import { PimParentApprovalScreen } from './requests/PimParentApprovalScreen'
import { PimParentNotificationsScreen } from './requests/PimParentNotificationsScreen'
import { pimParentRoutes } from './routes'
import {
  PimParentAddTaskReviewScreen,
  PimParentAddTaskScreen,
  PimParentAddTaskSuccessScreen,
  PimParentChooseTaskScreen,
  PimParentCustomTaskScreen,
  PimParentTaskIdeasScreen,
} from './tasks/newTaskScreens'
import { PimParentChildTasksScreen, PimParentTaskDetailsScreen } from './tasks/taskScreens'
import { PocketMoneyReviewScreen, PocketMoneyScreen, PocketMoneySuccessScreen } from './transfer/pocketMoneyScreens'
import { SendMoneyToTeenScreen, SendMoneyToTeenSuccessScreen } from './transfer/sendMoneyScreens'

export default stack(pimParentRoutes, {
  [ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW]: PimParentChildAccountScreen,
  [ROUTE_PIMPARENT_CHILD_TASKS]: PimParentChildTasksScreen,
  [ROUTE_PIMPARENT_CHOOSE_TASK]: PimParentChooseTaskScreen,
  [ROUTE_PIMPARENT_ADD_NEW_TASK]: PimParentAddTaskScreen,
  [ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE]: PimParentTaskIdeasScreen,
  [ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS]: PimParentCustomTaskScreen,
  [ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW]: PimParentAddTaskReviewScreen,
  [ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS]: PimParentAddTaskSuccessScreen,
  [ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN]: PimParentTaskDetailsScreen,
  [ROUTE_PIMPARENT_NOTIFICATIONS_LIST]: PimParentNotificationsScreen,
  [ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN]: PimParentApprovalScreen,
  [ROUTE_PIMPARENT_VIEW_GOALS]: PimParentGoalsScreen,
  [ROUTE_PIMPARENT_VIEW_GOALS_DETAILS]: PimParentGoalDetailsScreen,
  [ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY]: PocketMoneyScreen,
  [ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW]: PocketMoneyReviewScreen,
  [ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS]: PocketMoneySuccessScreen,
  [ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS]: SendMoneyToTeenScreen,
  [ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS]: SendMoneyToTeenSuccessScreen,
})
