import { cloneElement, type ReactElement } from 'react'
import { useAppReady } from './useAppReady'

type Facts = Pick<ReturnType<typeof useAppReady>, 'device' | 'biometric'>

/** Draws its child once the phone has been asked, and gives it the answers. */
export function DeviceReadyGate({ children }: { children: ReactElement<Partial<Facts>> }) {
  const { ready, device, biometric } = useAppReady()
  return ready ? cloneElement(children, { device, biometric }) : null
}
