import { useDispatch } from 'react-redux'
import { useWhileInFront } from '@/core/navigation/useIsInFront'
import { useIsAway } from '@/core/session/useResumeCount'
import { bankDay, bankNow, bankToday } from '@/core/utils/dates'
import { sendRequest, lastSentAt, type Read } from './defineRequest'

/** How long a response counts as fresh when its screen is focused again, in milliseconds. */
const FRESH_TIME = 2 * 60_000

/** The phone's clock may have been put back since. */
const isStale = (since: number, holds = FRESH_TIME) =>
  Math.abs(Date.now() - since) >= holds || bankDay(bankNow(since)) !== bankToday()

/**
 * Refetches when the screen or the app is focused again and the last response is older than `holds` or of another day.
 * Covered screens refetch once they are focused.
 */
export function useRefetchWhenStale(sentAt: () => number, refetch: () => void, holds?: number) {
  const isAway = useIsAway()
  useWhileInFront(() => {
    if (!isAway && isStale(sentAt(), holds)) refetch()
  }, isAway)
}

type Options = {
  /** Refetches on every focus of the screen or the app. For a page whose next step depends on the response. */
  isFresh?: boolean
}

type Given<Payload> = undefined extends Payload
  ? [payload?: Payload, options?: Options]
  : [payload: Payload, options?: Options]

/** The same for a screen that shows a read's response from the store. */
export function useRefetchStored<Payload, Response>(
  read: Read<Payload, Response>,
  ...[payload, { isFresh = false } = {}]: Given<NoInfer<Payload>>
) {
  const dispatch = useDispatch()
  const { type } = read.request
  const refetch = async () => {
    const before = lastSentAt.get(type)
    // Another component of the screen may refetch the same read now.
    await undefined
    // A read that was never sent isn't stale.
    if (before && lastSentAt.get(type) === before)
      void sendRequest(dispatch, read, payload as Payload, { handleInlineError: true, isQuiet: true })
  }
  useRefetchWhenStale(() => lastSentAt.get(type) ?? 0, refetch, isFresh ? 0 : undefined)
}
