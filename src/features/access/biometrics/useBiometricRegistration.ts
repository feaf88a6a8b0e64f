import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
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
  const { response, loading, error } = useAppSelector((state) => state.auth.biometric[mode])

  const clear = () => {
    dispatch(deRegisterBiometricClear())
    dispatch(registerBiometricClear())
  }
  const answer = useEffectEvent(() => {
    if (response) handlers.onSuccess?.(response)
    else if (error?.errorCode) handlers.onError?.(error)
    else return
    clear()
  })
  useEffect(() => answer(), [response, error])

  return {
    register: (registration: BiometricRegistration) => {
      dispatch(registerBiometric({ ...registration }))
    },
    unregister: (device: BiometricDeregistration) => {
      dispatch(deRegisterBiometric({ ...device }))
    },
    bioData: response,
    bioLoading: loading,
    bioError: error,
  }
}
