import type { RequestFamily } from '@/core/state/requestState'
import { leaveToInsuranceHome } from './components/Step'
import { useInBackground } from './useInBackground'

/** Returns a function that leaves the journey. Data passed to it is sent in the background. */
export function useInsuranceExitHandler<Payload, Response>(
  note: RequestFamily<Payload, Response>,
  leave = leaveToInsuranceHome,
) {
  const send = useInBackground(note)
  return (exitData?: Payload) => {
    if (exitData) send(exitData)
    leave()
  }
}
