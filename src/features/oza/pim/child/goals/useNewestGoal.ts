import { useRead } from '@/core/state/useRead'
import type { Goal } from '../../shared/types'
import { pimChildViewGoals } from '../state'

/** A goal that was opened from the list, with what it holds by now. */
export const useNewestGoal = (opened: Goal) =>
  useRead(pimChildViewGoals).response?.find(({ accountNumber }) => accountNumber === opened.accountNumber) ?? opened
