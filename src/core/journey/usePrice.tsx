import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import { Announcement, liveRegion } from '@/core/components/typography/Announcement'
import { type Read, refetchers } from '@/core/state/defineRequest'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import { useRevalidation } from './useRevalidation'
import './texts'

type Options<Answer> = {
  /** There is nothing to ask. */
  skip?: boolean
  /** What an earlier step was told just now; it stands there until the bank has said it anew. */
  known?: NoInfer<Answer> | null
  /** The notices say "price" and not "figures", which fits points, plans and charges. */
  isPrice?: boolean
  /** The notice of a change, where there is a better text. */
  changed?: string
  /** The order doesn't name its price, and the bank would take its own: nothing is sent without the bank's word. */
  isUnnamed?: boolean
  /** The notice where the check has failed or timed out, and the order is sent anyway. */
  unconfirmed?: string | false
}

/** How long such an order waits for that word, in milliseconds. */
const PATIENCE_UNNAMED = 60_000

/**
 * What an order costs by the bank's word of now: a review names no price that an earlier step has handed on. `check` asks
 * once more when the customer confirms. Another price is shown first, with a notice, and goes out with the next press.
 *
 *   const price = usePrice(premium, question, ({ yearly }) => yearly)
 *   <ReviewPage price={price} action={{ …, onPress: () => send(order), loading: waiting }}>
 *
 * It is for what holds for a day or longer. An exchange rate moves all the time, and would keep customers from paying:
 * there the page says that the amount is indicative.
 */
export function usePrice<Question, Answer>(
  read: Read<Question, Answer>,
  question: NoInfer<Question>,
  priceIn: (answer: Answer) => unknown,
  { skip = false, known, isPrice, changed, isUnnamed = false, unconfirmed }: Options<Answer> = {},
) {
  const { t } = useTranslation()
  const { response: newest, ...state } = useRead(read, question as never, { skip })
  const { look, checking } = useRevalidation(read)
  const asked = JSON.stringify(question)
  /** What the bank has said last, by itself or when the customer confirmed. */
  const [response, setResponse] = useKeyedState(known, asked)
  const [news, setNews] = useKeyedState<'changed' | 'failed' | 'unconfirmed' | 'confirmed' | undefined>(
    undefined,
    asked,
  )
  const isNew = news === 'changed'
  const [heard, setHeard] = useState(newest)
  const differs = (answer: Answer) =>
    Boolean(response) && JSON.stringify(priceIn(answer)) !== JSON.stringify(priceIn(response as Answer))
  if (newest && newest !== heard) {
    setHeard(newest)
    setResponse(newest)
    if (differs(newest)) setNews('changed')
    else if (news === 'unconfirmed') setNews('confirmed')
  }
  const { type } = read.request
  useEffect(() => {
    // The steps beneath offer the old price.
    if (isNew) for (const askAgain of refetchers.get(type) ?? []) askAgain()
  }, [type, isNew])
  const isConfirmed = useRef(true)
  const shown = useRef(response)
  useEffect(() => {
    shown.current = response
  })
  const check = async (order: () => unknown) => {
    if (skip) return order()
    if (!response) return state.retry()
    const said = await look(question, isUnnamed ? PATIENCE_UNNAMED : undefined)
    if (said === undefined && isUnnamed) {
      setNews('failed')
      return state.retry()
    }
    if (said === null && isUnnamed && !known) {
      // The bank may still take the order, at another price. The page waits for its own again, and says that there is none.
      setResponse(null)
      setNews(undefined)
      return state.retry()
    }
    // Where the bank has said nothing to this, it may have answered the page itself meanwhile.
    const answer = said ?? shown.current
    if (answer) setResponse(answer)
    if (answer && differs(answer)) return setNews('changed')
    setNews(said ? 'confirmed' : 'unconfirmed')
    isConfirmed.current = Boolean(said)
    shown.current = answer
    return order()
  }
  const hasFailed = news === 'failed' || (!response && state.error)
  const isUnconfirmed = news === 'unconfirmed' || (!news && state.error)
  const name = isPrice ? 'price' : 'figures'
  const words = isNew
    ? (changed ?? t(`journey.${name}.changed`))
    : hasFailed
      ? t(`journey.${name}.failed`)
      : isUnconfirmed && unconfirmed
  return {
    ...state,
    response,
    /**
     * For the payload and the receipt of an order, whose handlers belong to the render before the check: the latest
     * response, and the text of `unconfirmed` if the check has failed.
     */
    latest: () => ({ response: shown.current, unconfirmed: (!isConfirmed.current && unconfirmed) || undefined }),
    check,
    checking: checking || (state.loading && !response),
    notice: !!words && (
      <View {...liveRegion}>
        <InfoMessageRow infoMessage={words} />
        <Announcement isNews>{words}</Announcement>
      </View>
    ),
  }
}
