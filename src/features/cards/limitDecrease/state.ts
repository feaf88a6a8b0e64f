import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { Amount } from '@/core/utils/amounts'
import { type AnyCard, changesCard } from '../shared/card'

export type LimitRange = { currentLimit: number; minimumLimit?: number }
export type DecreaseLimitParams = { card: AnyCard; currentLimit: number; newLimit: number }

type Enquiry = { cardNumber: string; totalCreditLimit?: Amount }

/** Falls back to the card's own limit if the response doesn't contain it. */
export const decreaseCardLimitEnquiry = defineRead<Enquiry, LimitRange>(
  'CARD_DECREASE_LIMIT_ENQUIRY',
  ({ cardNumber }) => post(Endpoints.CARD_LIMIT_MANAGEMENT_DECREASE_LIMIT_ENQUIRY_ENDPOINT, { cardNumber }),
  {
    needsData: true,
    response: ({ data }: { data?: Partial<LimitRange> }, { totalCreditLimit }) => {
      const currentLimit = Number(data?.currentLimit ?? totalCreditLimit)
      return data && currentLimit > 0 ? { currentLimit, minimumLimit: data.minimumLimit } : undefined
    },
  },
)
export const decreaseCardLimitChange = defineOrder<{ cardNumber?: string; newLimit: number }>(
  'CARD_DECREASE_LIMIT_SAVE',
  (change) => post(Endpoints.CARD_LIMIT_MANAGEMENT_DECREASE_LIMIT_CHANGE_ENDPOINT, change),
  {
    ...changesCard,
    needsData: true,
    refreshes: [decreaseCardLimitEnquiry, ...changesCard.refreshes],
  },
)

export const cardLimitManagement = combineReducers({
  decreaseCardLimitChange: decreaseCardLimitChange.reducer,
  decreaseCardLimitEnquiry: decreaseCardLimitEnquiry.reducer,
})
