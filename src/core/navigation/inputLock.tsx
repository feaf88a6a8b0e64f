import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react'

const LockedContext = createContext(false)
const LockContext = createContext<(() => () => void) | undefined>(undefined)

/**
 * Wraps each screen and each sheet, and locks its fields while a request is pending there. The request contains the
 * input from before, so later changes would be silently ignored.
 */
export function InputLock({ locked = false, children }: { locked?: boolean; children: ReactNode }) {
  const isOuterLocked = useContext(LockedContext)
  // A sheet that opens while the screen is locked has its own input, so it isn't locked.
  const [openedWhileLocked] = useState(isOuterLocked)
  const [lockCount, setLockCount] = useState(0)
  const [lock] = useState(() => () => {
    setLockCount((count) => count + 1)
    return () => setLockCount((count) => count - 1)
  })
  return (
    <LockContext value={lock}>
      <LockedContext value={locked || lockCount > 0 || (isOuterLocked && !openedWhileLocked)}>{children}</LockedContext>
    </LockContext>
  )
}

/** Excludes a header from the lock, so that the customer can still leave. */
export const InputUnlocked = ({ children }: { children: ReactNode }) => (
  <LockedContext value={false}>{children}</LockedContext>
)

/** Locks the surrounding screen or sheet. */
export function useInputLock(isWaiting: boolean) {
  const lock = useContext(LockContext)
  // A layout effect, so that the lock is in place before the next touch.
  useLayoutEffect(() => (isWaiting ? lock?.() : undefined), [lock, isWaiting])
}

/** Whether a field must ignore input. It keeps its focus and looks enabled, because most requests are short. */
export const useIsInputLocked = () => useContext(LockedContext)
