import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import type { Goal } from '../../shared/types'
import { showChildError } from '../errors'
import { pimChildCompleteGoal } from '../state'
import { usePimChildAccountDetails } from '../usePimChildAccountDetails'
import type { GoalAction } from './goalActions'
import { useLostGoalOrder } from './useLostGoalOrder'

/** Ends a goal; what was saved goes to the child's own account, so that has to be known. */
export function usePimChildCompleteGoal(type: GoalAction, goal: Goal) {
  const { primaryAccountNo: accountNumber } = usePimChildAccountDetails()
  const { send, waiting } = useOrder(pimChildCompleteGoal, {
    onSuccess: () => finishJourney(ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS, { type, saved: goal.availableBalance }),
    onError: () => showChildError('GENERIC_ERROR'),
    lost: useLostGoalOrder(),
  })
  return {
    isReady: !!accountNumber,
    loading: waiting,
    triggerCompleteGoalRequest: (reasonCode = '') =>
      send({ accountNumber, reasonCode, wispSaverAccountNumber: goal.accountNumber }),
  }
}
