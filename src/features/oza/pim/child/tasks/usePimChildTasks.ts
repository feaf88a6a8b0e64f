import { useFreshRead } from '@/core/state/useFreshRead'
import type { TaskSearch } from '../../shared/constants'
import { pimChildViewTasks } from '../state'

export const usePimChildTasks = (statusList: TaskSearch[]) =>
  useFreshRead(pimChildViewTasks, { statusList, offset: 0, maxResult: 100 })
