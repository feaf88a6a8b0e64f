import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { cardReads } from '../shared/card'

export type Cashback = { redeemableAmount: number; minimumAmount?: number; earnedAmount?: number }

export const enquiryCashback = defineRead<{ cardNumber: string }, Cashback>(
  'CARD_CASHBACK_ENQUIRY',
  (card) => post(Endpoints.CARD_CASHBACK_ENQUIRY_ENDPOINT, card),
  // A missing amount fails the request. It must not be shown as "nothing yet".
  {
    needsData: true,
    showsMoney: true,
    response: ({ data }: { data?: Cashback }) => (data?.redeemableAmount === undefined ? undefined : data),
  },
)
export const redeemCashback = defineOrder<{ cardNumber: string; amount: number }, { referenceNo?: string }>(
  'CARD_CASHBACK_REDEEM',
  (redemption) => post(Endpoints.CARD_CASHBACK_REDEEM_ENDPOINT, redemption),
  { needsData: true, refreshes: cardReads },
)

export const cashbackRedemption = combineReducers({
  redeemCashback: redeemCashback.reducer,
  enquiryCashback: enquiryCashback.reducer,
})
