import type { ApiFailure } from '@/core/state/requestState'
import { useOrder } from '@/core/state/useOrder'
import { deregistration, registration } from './state'

type Handlers = { onSuccess?: (answer: unknown) => unknown; onError?: (error: ApiFailure) => void }

/** Registers this phone for biometric sign-in, or ends a device's registration. */
export function useBiometricRegistration({ handlers = {} }: { handlers?: Handlers } = {}) {
  // Without an answer the phone keeps no secret: whatever the bank holds, it can't sign in by it.
  const registering = useOrder(registration, { ...handlers, onUnheard: handlers.onError, onLost: handlers.onError })
  const deregistering = useOrder(deregistration, handlers)
  return {
    register: registering.send,
    unregister: deregistering.send,
    bioLoading: registering.waiting || deregistering.waiting,
  }
}
