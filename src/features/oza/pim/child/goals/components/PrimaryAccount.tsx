import { Loaded, SkeletonBlock } from '@/core/components'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS } from '@/core/navigation/routeNames'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useOrder } from '@/core/state/useOrder'
import { showChildError } from '../../errors'
import { pimChildCompleteGoal } from '../../state'
import { useChildText } from '../../useChildText'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'
import { GOAL_ACCOUNT_ACTIONS, type GoalAction } from '../goalActions'
import { useLostGoalOrder } from '../useLostGoalOrder'

export const isCompleting = (type: GoalAction) => type === GOAL_ACCOUNT_ACTIONS.COMPLETE_GOAL
export const suffixOf = (type: GoalAction) => (isCompleting(type) ? 'complete' : 'close')

/** Ends a goal; what was saved goes to the child's own account, so that has to be known. */
export function usePimChildCompleteGoal(type: GoalAction, wispSaverAccountNumber: string) {
  const { primaryAccountNo: accountNumber } = usePimChildAccountDetails()
  const { send, waiting } = useOrder(pimChildCompleteGoal, {
    onSuccess: () => finishJourney(ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS, { type }),
    onError: () => showChildError('GENERIC_ERROR'),
    lost: useLostGoalOrder(),
  })
  return {
    isReady: !!accountNumber,
    loading: waiting,
    triggerCompleteGoalRequest: (reasonCode = '') => send({ accountNumber, reasonCode, wispSaverAccountNumber }),
  }
}

export function PrimaryAccount() {
  const text = useChildText('myAccount')
  const { primaryAccountDetails: response, loading, error, fetchAccountDetails } = usePimChildAccountDetails()
  useOnOpen(fetchAccountDetails)
  return (
    <Loaded state={{ response, loading, error }} onRetry={fetchAccountDetails} skeleton={<SkeletonBlock />}>
      {({ accountNo, availableBalance, currency }) => (
        <AccountSlab
          itemTitle={text('title')}
          accountNumber={accountNo}
          balance={availableBalance}
          currency={currency}
        />
      )}
    </Loaded>
  )
}
