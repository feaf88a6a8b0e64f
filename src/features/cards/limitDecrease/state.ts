import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type AnyCard, cardReads } from '../shared/card'

export type LimitRange = { currentLimit: number; minimumLimit: number }
export type DecreaseLimitParams = { card: AnyCard; currentLimit: number; newLimit: number }

export const decreaseCardLimitEnquiry = defineRead<{ cardNumber: string }, LimitRange>(
  'CARD_DECREASE_LIMIT_ENQUIRY',
  (card) => post(Endpoints.CARD_LIMIT_MANAGEMENT_DECREASE_LIMIT_ENQUIRY_ENDPOINT, card),
  {
    needsData: true,
    response: ({ data: { currentLimit, minimumLimit = 0 } = {} }: { data?: Partial<LimitRange> }) =>
      currentLimit === undefined ? undefined : { currentLimit, minimumLimit },
  },
)
export const decreaseCardLimitChange = defineOrder<{ cardNumber?: string; newLimit: number }>(
  'CARD_DECREASE_LIMIT_SAVE',
  (change) => post(Endpoints.CARD_LIMIT_MANAGEMENT_DECREASE_LIMIT_CHANGE_ENDPOINT, change),
  { needsData: true, refreshes: cardReads },
)

export const cardLimitManagement = combineReducers({
  decreaseCardLimitChange: decreaseCardLimitChange.reducer,
  decreaseCardLimitEnquiry: decreaseCardLimitEnquiry.reducer,
})
