import { useLastLook } from '@/core/journey/useLastLook'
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
export function usePimChildCompleteGoal(type: GoalAction, goal: Goal) {
  const { primaryAccountNo: accountNumber } = usePimChildAccountDetails()
  const { look, checking } = useLastLook(pimChildViewGoals)
  const { send, waiting } = useOrder(pimChildCompleteGoal, {
    onSuccess: (_, { goal: { availableBalance: saved } }) =>
      finishJourney(ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS, { type, saved }),
    onError: () => showChildError('GENERIC_ERROR'),
    lost: useLostGoalOrder(),
  })
  // The bank moves all that the goal holds by now, and doesn't say how much that was.
  const triggerCompleteGoalRequest = async (reasonCode = '') =>
    send({ goal: goalIn(await look(), goal), accountNumber, reasonCode })
  return { isReady: !!accountNumber, loading: checking || waiting, triggerCompleteGoalRequest }
}
