import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useInputLock } from '@/core/navigation/inputLock'
import { getDropCount, waitForExitSheet } from '@/core/navigation/leaveGuard'
import { CoveredContext } from '@/core/navigation/useIsInFront'
import { sendRequest, type Read } from '@/core/state/defineRequest'
import { isReadRefused } from '@/core/state/requestState'
import { never } from '@/core/utils/never'
import { withTimeout } from '@/core/utils/withTimeout'

/** How long an order waits for the response, in milliseconds. */
const TIMEOUT = 5000

/**
 * Refetches a read when the customer confirms an order. They can still go back in the meantime, or dismiss the exit
 * sheet: `revalidate` never resolves then, and nothing is sent. It resolves to undefined without a response in time, and
 * to null after a refusal. In both cases the caller decides whether to send the order. If the bank refuses it, too, its
 * response has the reason.
 */
export function useRevalidation<Payload, Response>(read: Read<Payload, Response>) {
  const dispatch = useDispatch()
  const navigation = useContext(NavigationContext)
  const [checking, setChecking] = useState(false)
  const isChecking = useRef(false)
  const isOpen = useRef(false)
  const isCovered = useContext(CoveredContext)
  useInputLock(checking)
  useEffect(() => {
    isOpen.current = !isCovered
    return () => {
      isOpen.current = false
    }
  }, [isCovered])

  const revalidate = async (payload: Payload, timeout = TIMEOUT): Promise<Response | null | undefined> => {
    if (isChecking.current) return never
    isChecking.current = true
    setChecking(true)
    const drops = getDropCount()
    const request = sendRequest(dispatch, read, payload, { handleInlineError: true, isQuiet: true })
    const outcome = await withTimeout(timeout, request).catch(() => undefined)
    await waitForExitSheet()
    isChecking.current = false
    setChecking(false)
    if (getDropCount() !== drops || !isOpen.current || navigation?.isFocused() === false) return never
    if (outcome?.ok) return outcome.response ?? undefined
    return isReadRefused(outcome?.error) ? null : undefined
  }
  return { revalidate, checking }
}
