import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { cards } from '@/features/products/holdings/state'
import type { CardCmsRecord } from '../content/useCardContent'
import type { EidReading } from '../onboarding/application'
import type { AnyCard } from '../shared/card'

const needsData = { needsData: true }

export type PrimaryCard = AnyCard & { variantId: string }
export type SuppApplication = { productItem: PrimaryCard; cardData: CardCmsRecord; ocrData: EidReading }
export type SuppDetails = { nameOnCard: string; relationship: string; mobile: string; creditLimit: number }

export const getEligibleSuppCards = defineRead<void, { cards: PrimaryCard[]; hasOpenApplication?: boolean }>(
  'GET_ELIGIBLE_SUPP_CARDS',
  () => get(Endpoints.SUPP_CARD_ONBOARDING_ELIGIBLE_ENDPOINT),
  needsData,
)
export const suppEIDUpload = defineRead<Multipart, EidReading>(
  'POST_EID_UPLOAD_SUPP_CARDS',
  (form) => post(Endpoints.SUPP_CARD_ONBOARDING_EID_UPLOAD_ENDPOINT, form),
  needsData,
)
export const suppEIDConfirm = defineRead<{ appRefId: string }, { processed?: boolean }>(
  'POST_EID_CONFIRM_SUPP_CARDS',
  (body) => post(Endpoints.SUPP_CARD_ONBOARDING_EID_CONFIRM_ENDPOINT, body),
)
export const postSubmitSuppDetails = defineRead<SuppDetails & { appRefId: string; cardNumber?: string }>(
  'POST_SUBMIT_SUPP_CARD_DETAILS',
  (details) => post(Endpoints.SUPP_CARD_ONBOARDING_SUBMIT_APP_DETAILS_ENDPOINT, details),
  needsData,
)
export const suppApplication = defineOrder<{ appRefId: string }, { approved?: boolean }>(
  'POST_SUPP_CARD_APPLICATION',
  (body) => post(Endpoints.SUPP_CARD_ONBOARDING_APPLY_ENDPOINT, body),
  { needsData: true, refreshes: [cards] },
)

export const suppCardsOnboardingReducer = combineReducers({
  getEligibleSuppCards: getEligibleSuppCards.reducer,
  postEIDUpload: suppEIDUpload.reducer,
  postEIDConfirm: suppEIDConfirm.reducer,
  postSubmitSuppDetails: postSubmitSuppDetails.reducer,
})
