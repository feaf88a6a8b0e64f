import type { RequestFamily } from '@/core/state/requestState'
import { leaveToInsuranceHome } from './components/Step'
import { useInBackground } from './useInBackground'

/** The bank may omit what is empty. */
const contentOf = (record?: object) => JSON.stringify({ ...record }, (_, value) => value || undefined)

/**
 * Returns a function that leaves the journey. Data passed to it is sent in the background, unless the customer has
 * changed nothing since `resumed` was fetched. An earlier save may have been pending then, and would be overwritten.
 */
export function useInsuranceExitHandler<Payload extends object, Response>(
  note: RequestFamily<Payload, Response>,
  leave = leaveToInsuranceHome,
) {
  const send = useInBackground(note)
  return (exitData?: Payload, resumed?: Payload) => {
    // A resumed record has `cancelJourney` until its next step is completed.
    const isUnchanged = contentOf({ ...resumed, ...exitData, cancelJourney: true }) === contentOf(resumed)
    if (exitData && !isUnchanged) send(exitData)
    leave()
  }
}
