import { useRead } from '@/core/state/useRead'
import type { Goal } from '../../shared/types'
import { pimChildViewGoals } from '../state'

/** The goal as the list has it by now. */
export const goalIn = (goals: Goal[] | null | undefined, opened: Goal) =>
  goals?.find(({ accountNumber }) => accountNumber === opened.accountNumber) ?? opened

/** A goal that was opened from the list, with what it holds by now. */
export const useNewestGoal = (opened: Goal) => goalIn(useRead(pimChildViewGoals).response, opened)
