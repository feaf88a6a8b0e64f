import {
  ROUTE_PIMCHILD_COMPLETE_TASK,
  ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS,
  ROUTE_PIMCHILD_TASKS_VIEW,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildTasksRoutes } from '../routes'
import PimChildTasksScreen from './PimChildTasksScreen'
import { PimChildCompleteTaskScreen, PimChildCompleteTaskSuccessScreen } from './completeTaskScreens'

export default stack(pimChildTasksRoutes, {
  [ROUTE_PIMCHILD_TASKS_VIEW]: PimChildTasksScreen,
  [ROUTE_PIMCHILD_COMPLETE_TASK]: PimChildCompleteTaskScreen,
  [ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS]: PimChildCompleteTaskSuccessScreen,
})
