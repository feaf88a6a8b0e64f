import { useDispatch } from 'react-redux'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOwnOutcome } from '@/core/state/useOutcome'
import {
  type BiometricDeregistration,
  type BiometricRegistration,
  deRegisterBiometric,
  deRegisterBiometricClear,
  registerBiometric,
  registerBiometricClear,
} from './state'

type Options = {
  handlers?: { onSuccess?: (answer: unknown) => void; onError?: (error: ApiFailure) => void }
  /** Which of the two the handlers are for. */
  mode?: 'register' | 'deregister'
}

/** Registers this phone for biometric sign-in, or ends a device's registration. */
export function useBiometricRegistration({ handlers = {}, mode = 'register' }: Options = {}) {
  const dispatch = useDispatch()
  const registration = useAppSelector((state) => state.auth.biometric[mode])

  const clear = () => {
    dispatch(deRegisterBiometricClear())
    dispatch(registerBiometricClear())
  }
  // The outcome of a try that was left is none of this one: its secret is gone.
  const expectOutcome = useOwnOutcome(registration, {
    onSuccess: (answer) => {
      handlers.onSuccess?.(answer)
      clear()
    },
    onError: (error) => {
      if (!error.errorCode) return
      handlers.onError?.(error)
      clear()
    },
  })

  return {
    register: (phone: BiometricRegistration) => {
      expectOutcome()
      dispatch(registerBiometric({ ...phone }))
    },
    unregister: (device: BiometricDeregistration) => {
      expectOutcome()
      dispatch(deRegisterBiometric({ ...device }))
    },
    bioData: registration.response,
    bioLoading: registration.loading,
    bioError: registration.error,
  }
}
