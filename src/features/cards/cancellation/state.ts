import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { Reason } from '../blocking/state'
import { changesCard } from '../shared/card'

type OfCard = { cardNumber: string }
export type CancellationInquiry = { outstandingBalance?: number; reasons?: Reason[] }
export type PayProtectInquiry = { subscribed: boolean; productName?: string }

export const cardCancellationInquiry = defineRead<OfCard, CancellationInquiry>(
  'CARD_CANCELLATION_INQUIRY',
  (card) => post(Endpoints.CARD_CANCELLATION_INQUERY_ENDPOINT, card),
  { needsData: true },
)
export const cancellation = defineOrder<OfCard & { reasonCode: string }>(
  'CARD_CANCELLATION',
  (order) => post(Endpoints.CARD_CANCELLATION_ENDPOINT, order),
  { ...changesCard, needsStatus: true },
)
export const cardCancellation = combineReducers({
  cardCancellation: cancellation.reducer,
  cardCancellationInquiry: cardCancellationInquiry.reducer,
})

export const payProtectInquiry = defineRead<OfCard, PayProtectInquiry>(
  'PAYPROTECT_CANCELLATION_INQUIRY',
  (card) => post(Endpoints.PAYPROTECT_CANCELLATION_INQUERY_ENDPOINT, card),
  // A missing `subscribed` fails the request. It must not be shown as "you pay nothing".
  {
    needsData: true,
    response: ({ data }: { data?: PayProtectInquiry }) => (data?.subscribed === undefined ? undefined : data),
  },
)
export const payProtectCancel = defineOrder<OfCard>('PAYPROTECT_CANCELLATION', (card) =>
  post(Endpoints.PAYPROTECT_CANCELLATION_ENDPOINT, card),
)
export const payProtectCancellation = combineReducers({
  cancel: payProtectCancel.reducer,
  inquiry: payProtectInquiry.reducer,
})
