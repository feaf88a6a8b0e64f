import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { GestureResponderEvent } from 'react-native'
import { pressedAt, UNREAD } from '@/core/navigation/doublePress'
import { type Read, refetchers } from '@/core/state/defineRequest'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import { CheckNotice } from './checkedFooter'
import { useRevalidation } from './useRevalidation'
import './texts'

type Options<Response> = {
  /** There is no price to fetch. */
  skip?: boolean
  /** The response that an earlier step got, shown until the review has its own. */
  known?: NoInfer<Response> | null
  /** The notices say "price" instead of "figures", which fits points, plans and charges. */
  isPrice?: boolean
  /** The notice that the price has changed, if the general text doesn't fit. */
  changed?: string
  /** The order's payload has no price, and the bank would charge its current one: nothing is sent without a response. */
  chargesCurrentPrice?: boolean
}

type Latest<Response> = {
  response?: Response | null
  /**
   * `changed`: the price differs from the one shown before. `failed`: the check got no response, and nothing was sent.
   * `unconfirmed`: the same, but the order was sent. `confirmed`: the price is the one shown.
   */
  status?: 'changed' | 'failed' | 'unconfirmed' | 'confirmed'
  /** The page's own response has changed the price, and not the check of a press. */
  isSudden?: boolean
}

/** How long the check of a `chargesCurrentPrice` order waits for a response, in milliseconds. */
const TIMEOUT_CURRENT_PRICE = 60_000

/**
 * Fetches the current price for a review, as the one from an earlier step may be outdated. `check` fetches it once more
 * when the customer confirms. If it has changed, the page shows the new one with a notice, and the next press sends the
 * order.
 *
 *   const price = usePrice(premium, payload, ({ yearly }) => yearly)
 *   <ReviewPage price={price} action={{ …, onPress: () => send(order), loading: waiting }}>
 *
 * It is for prices that hold for a day or longer. An exchange rate changes all the time, and would keep customers from
 * paying: mark its amounts as `indicative` instead.
 */
export function usePrice<Payload, Response>(
  read: Read<Payload, Response>,
  payload: NoInfer<Payload>,
  priceIn: (response: Response) => unknown,
  { skip = false, known, isPrice, changed, chargesCurrentPrice = false }: Options<Response> = {},
) {
  const { t } = useTranslation()
  const { response: fetched, ...state } = useRead(read, payload as never, { skip })
  const { revalidate, checking } = useRevalidation(read)
  const [shown, setShown] = useKeyedState<Latest<Response>>({ response: known }, JSON.stringify(payload))
  const { response, status, isSudden } = shown
  const differs = (other: Response) =>
    Boolean(response) && JSON.stringify(priceIn(other)) !== JSON.stringify(priceIn(response as Response))

  const [handled, setHandled] = useState(fetched)
  if (fetched && fetched !== handled) {
    setHandled(fetched)
    const settled = status === 'unconfirmed' ? 'confirmed' : status
    const isNew = differs(fetched)
    setShown({ response: fetched, status: isNew ? 'changed' : settled, isSudden: isNew })
  }
  const suddenAt = useRef(-UNREAD)
  // A layout effect, so that it comes before the next touch.
  useLayoutEffect(() => {
    if (isSudden) suddenAt.current = performance.now()
  }, [isSudden, response])
  const { type } = read.request
  const hasChanged = status === 'changed'
  useEffect(() => {
    // The covered steps still show the old price.
    if (hasChanged) for (const refetch of refetchers.get(type) ?? []) refetch()
  }, [type, hasChanged])

  const latest = useRef(shown)
  useEffect(() => {
    latest.current = shown
  })
  const check = async (order: () => unknown, event?: GestureResponderEvent) => {
    if (skip) return order()
    if (!response) return state.retry()
    // The press was meant for the earlier price: nobody has read the new one yet.
    if (pressedAt(event) < suddenAt.current + UNREAD) return
    const checked = await revalidate(payload, chargesCurrentPrice ? TIMEOUT_CURRENT_PRICE : undefined)
    if (chargesCurrentPrice && checked === undefined) {
      setShown((now) => ({ ...now, status: 'failed' }))
      return state.retry()
    }
    if (chargesCurrentPrice && checked === null && !known) {
      // The bank might still take the order, at another price. The page refetches its own, and shows that there is none.
      setShown({})
      return state.retry()
    }
    // Without a response to the check, the page's own request may have got one in the meantime.
    const answer = checked ?? latest.current.response
    const isNew = Boolean(answer && differs(answer))
    latest.current = { response: answer, status: isNew ? 'changed' : checked ? 'confirmed' : 'unconfirmed' }
    setShown(latest.current)
    return isNew ? undefined : order()
  }

  const name = isPrice ? 'price' : 'figures'
  const hasFailed = status === 'failed' || (!response && state.error)
  const notice = hasChanged ? (changed ?? t(`journey.${name}.changed`)) : hasFailed && t(`journey.${name}.failed`)
  return {
    ...state,
    response,
    /** For the handlers of an order, which belong to the render before the check. */
    latest: () => ({ response: latest.current.response, isConfirmed: skip || latest.current.status === 'confirmed' }),
    check,
    checking: checking || (state.loading && !response),
    notice: !!notice && <CheckNotice text={notice} />,
    isUnconfirmed: status === 'unconfirmed' || Boolean(!status && response && state.error),
  }
}
