import { useRead } from '@/core/state/useRead'
import type { Goal } from '../../shared/types'
import { pimChildViewGoals } from '../state'

/** The goal's current data from the list. */
export const goalIn = (goals: Goal[] | null | undefined, opened: Goal) =>
  goals?.find(({ accountNumber }) => accountNumber === opened.accountNumber) ?? opened

/** The current data of a goal that was opened from the list. */
export const useNewestGoal = (opened: Goal) => goalIn(useRead(pimChildViewGoals).response, opened)
