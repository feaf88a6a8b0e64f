import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type CardBody, changesCard, postForCard } from '../shared/card'

/** `label` is the last part of its text key. */
export type Reason = { id: number; label: string }

export const blockingReasons = defineRead<{ isChildCard?: boolean }, Reason[]>(
  'CARD_BLOCKING_REASONS',
  ({ isChildCard }) =>
    get(isChildCard ? Endpoints.OZA_PIM_CHILD_CARD_BLOCK_REASONS_ENDPOINT : Endpoints.CARD_BLOCK_REASONS_ENDPOINT),
  { needsData: true },
)

/** The delivery channel of the new card, and the code of its fee. */
export const replacement = { deliveryChannel: 'T91', replFeeCode: 'eff' }

export const blockingInit = defineOrder<CardBody & typeof replacement & { blockingReason: number }>(
  'CARD_BLOCKING',
  postForCard(Endpoints.CARD_BLOCK_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_BLOCK_ENDPOINT),
  // A stolen card must not be shown as blocked unless the bank confirms it.
  { ...changesCard, needsBody: true },
)

export const cardBlocking = combineReducers({
  blockingInit: blockingInit.reducer,
  blockingReasons: blockingReasons.reducer,
})
