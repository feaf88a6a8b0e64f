import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import { Announcement, liveRegion } from '@/core/components/typography/Announcement'
import type { Read } from '@/core/state/defineRequest'
import { useFollowing } from '@/core/state/useFollowing'
import { useRead } from '@/core/state/useRead'
import { useLastLook } from './useLastLook'
import './texts'

type Options<Answer> = {
  /** There is nothing to ask. */
  skip?: boolean
  /** What an earlier step was told just now; it stands there until the bank has said it anew. */
  known?: NoInfer<Answer> | null
  /** How to say that it has changed, where it isn't called a price. */
  changed?: string
}

/**
 * What an order costs by the bank's word of now: a review names no price that an earlier step has handed on. `check` asks
 * once more when the customer confirms. Another price is shown first, with a notice, and goes out with the next press.
 *
 *   const { response, check, checking, notice, ...state } = usePrice(premium, question, ({ yearly }) => yearly)
 *   <ReviewPage footer={notice} action={{ …, onPress: () => check(() => send(order)), loading: checking || waiting }}>
 *
 * It is for what holds for a day or longer. An exchange rate moves all the time, and would keep customers from paying:
 * there the page says that the amount is indicative.
 */
export function usePrice<Question, Answer>(
  read: Read<Question, Answer>,
  question: NoInfer<Question>,
  priceIn: (answer: Answer) => unknown,
  { skip = false, known, changed }: Options<Answer> = {},
) {
  const { t } = useTranslation()
  const { response: newest, ...state } = useRead(read, question as never, { skip })
  const response = newest ?? known
  const { look, checking } = useLastLook(read)
  const told = (answer: Answer) => JSON.stringify(priceIn(answer))
  const asked = JSON.stringify(question)
  const [isNew, setIsNew] = useFollowing(false, asked)
  // The bank may also say another price by itself: after a while away, or after a refusal.
  const [seen, see] = useFollowing(response, asked)
  const hasMoved = Boolean(seen && response && told(seen) !== told(response))
  if (hasMoved) setIsNew(true)
  if (response && (!seen || hasMoved)) see(response)
  const check = async (order: () => unknown) => {
    if (skip) return order()
    if (!response) return state.retry()
    const answer = await look(question)
    const hasChanged = answer !== undefined && told(answer) !== told(response)
    setIsNew(hasChanged)
    return hasChanged ? state.retry() : order()
  }
  const words = isNew ? (changed ?? t('journey.price.changed')) : !response && state.error && t('journey.price.failed')
  return {
    ...state,
    response,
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
