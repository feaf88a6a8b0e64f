import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react'

const HeldContext = createContext(false)
const HoldContext = createContext<(() => () => void) | undefined>(undefined)

/**
 * Around each screen and each sheet: holds what is in it while the answer to a press is awaited there. The answer is
 * about what stood there at the press, so whatever is typed or chosen meanwhile would be lost unseen.
 */
export function InputLock({ children }: { children: ReactNode }) {
  const isHeldAround = useContext(HeldContext)
  // A sheet that opens during the wait asks something of its own.
  const [opensInWait] = useState(isHeldAround)
  const [waits, setWaits] = useState(0)
  const [hold] = useState(() => () => {
    setWaits((count) => count + 1)
    return () => setWaits((count) => count - 1)
  })
  return (
    <HoldContext value={hold}>
      <HeldContext value={waits > 0 || (isHeldAround && !opensInWait)}>{children}</HeldContext>
    </HoldContext>
  )
}

/** Leaves a header as it is: its ways out stay open. */
export const InputUnlocked = ({ children }: { children: ReactNode }) => (
  <HeldContext value={false}>{children}</HeldContext>
)

/** Holds the screen or sheet that this is called in. */
export function useInputLock(isWaiting: boolean) {
  const hold = useContext(HoldContext)
  // Before the customer can touch anything again.
  useLayoutEffect(() => (isWaiting ? hold?.() : undefined), [hold, isWaiting])
}

/** Whether to take no input now. A field keeps its focus and its looks meanwhile: most waits are short. */
export const useIsInputLocked = () => useContext(HeldContext)
