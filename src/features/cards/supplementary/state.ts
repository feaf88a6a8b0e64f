import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { cards } from '@/features/products/holdings/state'
import type { CardCmsRecord } from '../content/useCardContent'
import type { EidReading } from '../onboarding/application'
import type { AnyCard } from '../shared/card'

export type PrimaryCard = AnyCard & { variantId?: string }
export type SuppApplication = { productItem: PrimaryCard; cardData: CardCmsRecord; ocrData: EidReading }
export type SuppDetails = { nameOnCard: string; relationship: string; mobile: string; creditLimit: number }

type EligiblePrimaryCards = { cards?: PrimaryCard[]; hasOpenApplication?: boolean }

/** The bank returns either the list itself, or a record that contains it. */
export const getEligibleSuppCards = defineRead<void, EligiblePrimaryCards>(
  'GET_ELIGIBLE_SUPP_CARDS',
  () => get(Endpoints.SUPP_CARD_ONBOARDING_ELIGIBLE_ENDPOINT),
  {
    needsData: true,
    response: ({ data }: { data?: EligiblePrimaryCards | PrimaryCard[] }) => {
      if (Array.isArray(data)) return { cards: data }
      return data?.cards || data?.hasOpenApplication ? data : undefined
    },
  },
)
export const suppEIDUpload = defineRead<Multipart, EidReading>(
  'POST_EID_UPLOAD_SUPP_CARDS',
  (form) => post(Endpoints.SUPP_CARD_ONBOARDING_EID_UPLOAD_ENDPOINT, form),
  { needsData: true },
)
export const suppEIDConfirm = defineRead<{ appRefId: string }, { processed?: boolean }>(
  'POST_EID_CONFIRM_SUPP_CARDS',
  (body) => post(Endpoints.SUPP_CARD_ONBOARDING_EID_CONFIRM_ENDPOINT, body),
)
export const postSubmitSuppDetails = defineRead<SuppDetails & { appRefId: string; cardNumber?: string }>(
  'POST_SUBMIT_SUPP_CARD_DETAILS',
  (details) => post(Endpoints.SUPP_CARD_ONBOARDING_SUBMIT_APP_DETAILS_ENDPOINT, details),
  { needsData: false },
)
export const suppApplication = defineOrder<{ appRefId: string }, { approved?: boolean }>(
  'POST_SUPP_CARD_APPLICATION',
  (body) => post(Endpoints.SUPP_CARD_ONBOARDING_APPLY_ENDPOINT, body),
  { refreshes: [cards] },
)

export const suppCardsOnboardingReducer = combineReducers({
  getEligibleSuppCards: getEligibleSuppCards.reducer,
  postEIDUpload: suppEIDUpload.reducer,
  postEIDConfirm: suppEIDConfirm.reducer,
  postSubmitSuppDetails: postSubmitSuppDetails.reducer,
})
