import type { RequestFamily } from '@/core/state/requestState'
import { leaveToInsuranceHome } from './components/Step'
import { useInBackground } from './useInBackground'

/** Leaves a journey. What is given on the way out goes to the bank, and nobody waits for the answer. */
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
