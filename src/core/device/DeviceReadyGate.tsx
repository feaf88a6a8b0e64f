import { cloneElement, type ReactElement } from 'react'
import { useAppReady } from './useAppReady'

type Facts = Pick<ReturnType<typeof useAppReady>, 'device' | 'biometric'>

/** Renders its child when the phone's data is loaded, and passes it the data. */
export function DeviceReadyGate({ children }: { children: ReactElement<Partial<Facts>> }) {
  const { ready, device, biometric } = useAppReady()
  return ready ? cloneElement(children, { device, biometric }) : null
}
