import type { TaskSearch } from '../../shared/constants'
import { pimChildViewTasks } from '../state'
import { useVisitRead } from '../useVisitRead'

export const usePimChildTasks = (statusList: TaskSearch[]) =>
  useVisitRead(pimChildViewTasks, { statusList, offset: 0, maxResult: 100 })
