import { useDispatch } from 'react-redux'
import { useWhileInFront } from '@/core/navigation/useIsInFront'
import { useIsAway } from '@/core/session/useResumeCount'
import { bankDay, bankToday } from '@/core/utils/dates'
import { sendRequest, lastSentAt, type Read } from './defineRequest'

/** How long a response counts as fresh when its screen is focused again, in milliseconds. */
const HOLDS = 2 * 60_000

const isOutdated = (since: number, holds = HOLDS) => Date.now() - since >= holds || bankDay(since) !== bankToday()

/**
 * Refetches when the screen or the app is focused again and the last response is older than `holds` or of another day.
 * Covered screens refetch once they are focused.
 */
export function useRefetchWhenStale(askedAt: () => number, askAgain: () => void, holds?: number) {
  const isAway = useIsAway()
  useWhileInFront(() => {
    if (!isAway && isOutdated(askedAt(), holds)) askAgain()
  }, isAway)
}

type Given<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload]

/** The same for a screen that shows a read's response from the store. */
export function useRefetchStored<Payload, Response>(
  read: Read<Payload, Response>,
  ...[payload]: Given<NoInfer<Payload>>
) {
  const dispatch = useDispatch()
  const { type } = read.request
  // A read that was never sent isn't stale.
  const askedAt = () => lastSentAt.get(type) ?? Date.now()
  useRefetchWhenStale(askedAt, async () => {
    // Another component of the screen may refetch the same read now.
    await undefined
    if (isOutdated(askedAt()))
      void sendRequest(dispatch, read, payload as Payload, { handleInlineError: true, isQuiet: true })
  })
}
