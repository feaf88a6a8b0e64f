import type { ApiFailure } from '@/core/state/requestState'
import { useOrder } from '@/core/state/useOrder'
import { deregistration, registration } from './state'

type Handlers = { onSuccess?: (response: unknown) => unknown; onError?: (error: ApiFailure) => void }

/** Registers this phone for biometric sign-in, or deregisters a device. */
export function useBiometricRegistration({ handlers = {} }: { handlers?: Handlers } = {}) {
  // A lost registration counts as failed: the phone then deletes its secret, and can't sign in with it.
  const registering = useOrder(registration, { ...handlers, onUnheard: handlers.onError, onLost: handlers.onError })
  const deregistering = useOrder(deregistration, handlers)
  return {
    register: registering.send,
    unregister: deregistering.send,
    bioLoading: registering.waiting || deregistering.waiting,
  }
}
