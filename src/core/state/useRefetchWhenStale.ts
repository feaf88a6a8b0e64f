import { useDispatch } from 'react-redux'
import { useWhileInFront } from '@/core/navigation/useIsInFront'
import { useIsAway } from '@/core/session/useResumeCount'
import { bankDay, bankToday } from '@/core/utils/dates'
import { sendRequest, lastSentAt, type Read } from './defineRequest'

/** How long an answer of the bank is taken for true when its page comes to the front again, in milliseconds. */
const HOLDS = 2 * 60_000

const isOutdated = (since: number, holds = HOLDS) => Date.now() - since >= holds || bankDay(since) !== bankToday()

/**
 * Asks again when the customer comes back to this screen, from another app or from a screen over it, and the last answer
 * is a while old or of another day. What nobody looks at waits until it is in front.
 */
export function useRefetchWhenStale(askedAt: () => number, askAgain: () => void, holds?: number) {
  const isAway = useIsAway()
  useWhileInFront(() => {
    if (!isAway && isOutdated(askedAt(), holds)) askAgain()
  }, isAway)
}

type Given<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload]

/** The same for a screen that shows what the store holds of a read. */
export function useRefetchStored<Payload, Response>(
  read: Read<Payload, Response>,
  ...[payload]: Given<NoInfer<Payload>>
) {
  const dispatch = useDispatch()
  const { type } = read.request
  // What nobody has asked for yet isn't outdated.
  const askedAt = () => lastSentAt.get(type) ?? Date.now()
  useRefetchWhenStale(askedAt, async () => {
    // Another part of the screen may ask by itself.
    await undefined
    if (isOutdated(askedAt()))
      void sendRequest(dispatch, read, payload as Payload, { handleInlineError: true, isQuiet: true })
  })
}
