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

/** Ends a goal; what was saved goes to the child's own account, so that has to be known. */
export function usePimChildCompleteGoal(type: GoalAction, opened: Goal) {
  const text = useTexts('codes.oza.pim.child.goals.complete')
  const { primaryAccountNo: accountNumber } = usePimChildAccountDetails()
  // The bank moves all that the goal holds by then, and doesn't say how much that was.
  const { response, check, checking, notice } = usePrice(
    pimChildViewGoals,
    undefined,
    (goals) => goalIn(goals, opened).availableBalance,
    { known: [opened], changed: text('changed'), isUnnamed: true },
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
