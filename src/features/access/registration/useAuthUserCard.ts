import { type OrderHandlers, useLazyRead } from '@/core/state/useOrder'
import { type CardAuthAnswer, type CardAuthRequest, userExists, userExistsSkipCvv } from './state'

export type CardAuthHandlers = Pick<OrderHandlers<CardAuthRequest, CardAuthAnswer>, 'onSuccess' | 'onError'>

/** Identifies the customer by a card or an account. */
export function useAuthUserCard(handlers: CardAuthHandlers) {
  const withCvv = useLazyRead(userExists, handlers)
  const withoutCvv = useLazyRead(userExistsSkipCvv, handlers)
  return {
    loading: withCvv.waiting || withoutCvv.waiting,
    userAuthCardRequest: withCvv.send,
    userAuthCardRequestSkipCvv: withoutCvv.send,
  }
}
