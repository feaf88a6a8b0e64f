import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { cards } from '@/features/products/holdings/state'
import { cardBankList } from '../shared/otherCards'
import type {
  CardApplicationRequest,
  CardApplicationResult,
  Company,
  EidReading,
  EligibilityCheckRequest,
  EligibleCard,
  EligibleCards,
  Identity,
} from './application'

const needsData = { needsData: true }

export type Eligibility = {
  status?: 'APPROVED' | 'NEXT_BEST_CARD' | 'DECLINED'
  appRefId?: string
  creditLimit?: number
  nextBestCards?: EligibleCard[]
}

export const getOBEligibleCards = defineRead<void, EligibleCards>(
  'GET_OB_ELIGIBLE_CARDS',
  () => get(Endpoints.CARD_ONBOARDING_ELIGIBLE_CARDS_ENDPOINT),
  { ...needsData, response: ({ data }: { data?: Partial<EligibleCards> }) => data && { cards: [], ...data } },
)

export const postVerifyRodeId = defineRead<{ rodeId: string }, { verified?: boolean }>(
  'POST_VERIFY_RODE_ID',
  (body) => post(Endpoints.CARD_ONBOARDING_VERIFY_RODE_ID_ENDPOINT, body),
  needsData,
)

export const postEIDUpload = defineRead<Multipart, EidReading>(
  'POST_CARD_EID_UPLOAD',
  (form) => post(Endpoints.CARD_ONBOARDING_EID_UPLOAD_ENDPOINT, form),
  needsData,
)

export const postEIDConfirm = defineRead<{ appRefId: string }, Identity>(
  'POST_CARD_EID_CONFIRM',
  (body) => post(Endpoints.CARD_ONBOARDING_EID_CONFIRM_ENDPOINT, body),
  needsData,
)

export const companyList = defineRead<void, Company[]>(
  'GET_CARD_ONBOARDING_COMPANY_LIST',
  () => get(Endpoints.CARD_ONBOARDING_COMPANY_LIST_ENDPOINT),
  needsData,
)

export const getOBVelmoraAccounts = defineRead<void, { accountNo: string }[]>(
  'GET_CARD_OB_VELMORA_ACCOUNTS',
  () => get(Endpoints.CARD_ONBOARDING_VELMORA_ACCOUNTS_ENDPOINT),
  needsData,
)

export const postValidateVelmoraAccount = defineRead<{ accountNumber: string }, { valid?: boolean }>(
  'POST_CARD_VALIDATE_VELMORA_ACC',
  (account) => get(fillPath(Endpoints.CARD_ONBOARDING_VALIDATE_VELMORA_ACC_ENDPOINT, account)),
  needsData,
)

export const postValidateIBAN = defineRead<{ type: 'iban'; value: string }, { valid?: boolean; bankName?: string }>(
  'POST_CARD_VALIDATE_IBAN',
  (body) => post(Endpoints.CARD_ONBOARDING_VALIDATE_IBAN_ENDPOINT, body),
  needsData,
)

export const postCheckEligibility = defineRead<EligibilityCheckRequest, Eligibility>(
  'POST_CARD_CHECK_ELIGIBILITY',
  (body) => post(Endpoints.CARD_ONBOARDING_CHECK_ELIGIBILITY_ENDPOINT, body),
  needsData,
)

export const postNextCardEligibility = defineRead<{ appRefId?: string; variantId: string }, Eligibility>(
  'POST_CARD_NEXT_CARD_ELIGIBILIITY',
  (body) => post(Endpoints.CARD_ONBOARDING_NEXT_CARD_ELIGIBILITY_ENDPOINT, body),
  needsData,
)

export const cardApplication = defineOrder<CardApplicationRequest, CardApplicationResult>(
  'POST_CARD_APPLICATION',
  (body) => post(Endpoints.CARD_ONBOARDING_APPLY_CARD_ETP_ENDPOINT, body),
  { needsData: true, refreshes: [cards] },
)

export const cardsOnboardingReducer = combineReducers({
  getOBEligibleCards: getOBEligibleCards.reducer,
  postVerifyRodeId: postVerifyRodeId.reducer,
  postCheckEligibility: postCheckEligibility.reducer,
  postEIDUpload: postEIDUpload.reducer,
  postEIDConfirm: postEIDConfirm.reducer,
  getOBVelmoraAccounts: getOBVelmoraAccounts.reducer,
  postNextCardEligibility: postNextCardEligibility.reducer,
  postValidateVelmoraAccount: postValidateVelmoraAccount.reducer,
  postValidateIBAN: postValidateIBAN.reducer,
  cardBankList: cardBankList.reducer,
})
