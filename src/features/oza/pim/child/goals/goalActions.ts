/*
 * Defines what can be done with a goal and builds the matching list of actions with texts and
 * icons. Screens compare the action ids to decide where a tap leads and whether a goal is being
 * completed or closed.
 */
import { FlagIcon, InfoIcon, PlusIcon } from '@/core/components/icons/drawings'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'

export const GOAL_ACCOUNT_ACTIONS = {
  ACCOUNT_DETAILS: 'ACCOUNT_DETAILS',
  ADD_MONEY: 'ADD_MONEY',
  CLOSE_GOAL: 'CLOSE_GOAL',
  COMPLETE_GOAL: 'COMPLETE_GOAL',
} as const
/**
 * Works as the type of the ids because each key equals its value; a new entry has to keep that
 * match.
 */
export type GoalAction = keyof typeof GOAL_ACCOUNT_ACTIONS
const { ACCOUNT_DETAILS, ADD_MONEY, CLOSE_GOAL, COMPLETE_GOAL } = GOAL_ACCOUNT_ACTIONS

/** A reached goal accepts no more money and can be completed. Any other goal can be closed. */
export function getGoalAccountActions(isReached: boolean, t: Translate) {
  const text = (key: KeyIn<'codes.oza.pim.child.goals.complete.actions'>) =>
    t(`codes.oza.pim.child.goals.complete.actions.${key}`)
  // An open goal gets ACCOUNT_DETAILS, ADD_MONEY and CLOSE_GOAL. A reached one keeps ADD_MONEY in
  // the list, but disabled, and ends with COMPLETE_GOAL.
  return [
    { id: ACCOUNT_DETAILS, text: text('details'), icon: InfoIcon },
    { id: ADD_MONEY, text: text('addMoney'), icon: PlusIcon, isDisabled: isReached },
    {
      id: isReached ? COMPLETE_GOAL : CLOSE_GOAL,
      text: text(isReached ? 'completeGoal' : 'closeGoal'),
      icon: FlagIcon,
    },
  ]
}

export const isCompleting = (type: GoalAction) => type === GOAL_ACCOUNT_ACTIONS.COMPLETE_GOAL
