import { useTexts } from '@/core/i18n/useTexts'
import { usePrice } from '@/core/journey/usePrice'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import type { Goal } from '../../shared/types'
import { showChildError } from '../errors'
import { pimChildCompleteGoal, pimChildViewGoals } from '../state'
import { usePimChildAccountDetails } from '../usePimChildAccountDetails'
import type { GoalAction } from './goalActions'
import { useLostGoalOrder } from './useLostGoalOrder'
import { goalIn } from './useNewestGoal'

/** Closes a goal. Its savings go to the child's own account, so `isReady` requires that account's number. */
export function usePimChildCompleteGoal(type: GoalAction, opened: Goal) {
  const text = useTexts('codes.oza.pim.child.goals.complete')
  const { primaryAccountNo: accountNumber } = usePimChildAccountDetails()
  // The bank moves the goal's current balance and doesn't return the amount, so the balance is refetched before the
  // order.
  const { response, check, checking, notice } = usePrice(
    pimChildViewGoals,
    undefined,
    (goals) => goalIn(goals, opened).availableBalance,
    { known: [opened], changed: text('changed'), chargesCurrentPrice: true },
  )
  const goal = goalIn(response, opened)
  const { send, waiting } = useOrder(pimChildCompleteGoal, {
    onSuccess: (_, { goal: { availableBalance: saved } }) =>
      finishJourney(ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS, { type, saved }),
    onError: () => showChildError('GENERIC_ERROR'),
    lost: useLostGoalOrder(),
  })
  return {
    goal,
    notice,
    isReady: !!accountNumber,
    loading: checking || waiting,
    triggerCompleteGoalRequest: (reasonCode = '') => check(() => send({ goal, accountNumber, reasonCode })),
  }
}
