import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import type { RouteName } from '@/core/navigation/screenProps'
import type { Order } from '@/core/state/defineRequest'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'

/** Saves a step, so that the journey can resume there, and stores the bank's response. */
export function useSaveJourneyProgress<Journey extends { resumeRouteId?: string }>(
  order: Order<Journey, Journey>,
  saved: Journey,
  resumeRouteId: RouteName,
  keep: (journey: Journey) => UnknownAction,
) {
  const dispatch = useDispatch()
  const { send, waiting } = useOrder(order, { onLost: showRepeatable })
  const save = async (changes: Journey) => {
    const outcome = await send({ ...saved, resumeRouteId, ...changes })
    if (outcome.ok) dispatch(keep({ ...changes, ...outcome.response }))
    return outcome
  }
  return { save, waiting }
}
