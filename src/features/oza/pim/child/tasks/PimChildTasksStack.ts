import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildTasksRoutes } from '../routes'
import PimChildCompleteTaskScreen from './screens/PimChildCompleteTaskScreen'
import PimChildCompleteTaskSuccessScreen from './screens/PimChildCompleteTaskSuccessScreen'
import PimChildTasksScreen from './screens/PimChildTasksScreen'

export default stack(pimChildTasksRoutes, {
  [names.ROUTE_PIMCHILD_TASKS_VIEW]: PimChildTasksScreen,
  [names.ROUTE_PIMCHILD_COMPLETE_TASK]: PimChildCompleteTaskScreen,
  [names.ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS]: PimChildCompleteTaskSuccessScreen,
})
