import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import { accLoanDep, loanActiveOffer } from '@/features/products/holdings/state'
import { defineSubmission } from '../application/state'
import { getNTBJourneyStatus } from '../newToBank/state'
import { API_STATUS_SUCCESS } from '../shared/loansConstants'
import { client, dataOf, ELIGIBILITY_TIMEOUT, type LoansBody, overSuccess, withData } from '../shared/requests'
import type { Debt, Issuance, LoanApplication, Offer, Promotion } from './types'

type HeldOffer = LoansBody<Offer>

export const getCheckEligibility = defineRead<void, HeldOffer>(
  'GET_CHECK_ELIGIBILITY',
  () => ({ ...post(Endpoints.GET_CHECK_ELIGIBILITY, {}), timeout: ELIGIBILITY_TIMEOUT }),
  { client, response: overSuccess<Offer> },
)

/** In a saved offer the promotion is in `discountDetails`, in a new one at the top level. */
function withDiscount(offer: Offer): Offer {
  const { discountDetails: discount = {} } = offer
  if (!Object.keys(discount).length) return offer
  return {
    ...offer,
    actualInterestRate: discount.actualInterestRate,
    actualProcessingFee: discount.actualProcessingFee,
    discountedInterestRate: discount.discountedInterestRate,
    processingFeeAed: discount.processingFeeAed,
    agencyFeeAed: discount.agencyFeeAed,
    processingFeeDiscount: discount.processingFeeDiscount,
  }
}

export const getResumeOffer = defineRead<void, HeldOffer>(
  'GET_RESUME_OFFER',
  () => get(Endpoints.RESUME_APPLICATION_OFFER_DATA),
  {
    ...withData,
    response: (body: HeldOffer) => {
      const saved = dataOf(body)
      return saved && { status: API_STATUS_SUCCESS, data: withDiscount(saved) }
    },
  },
)

const PROMOTION_PAUSE = 3000

export const getPromoBasedOffer = defineRead<string, Promotion>(
  'GET_PROMO_BASED_OFFER',
  (promoCode) => get(fillPath(Endpoints.GET_PROMO_BASED_OFFER, { promoCode })),
  {
    ...withData,
    response: (body: LoansBody<Promotion>) => {
      const promotion = dataOf(body)
      return promotion && new Promise<Promotion>((resolve) => setTimeout(() => resolve(promotion), PROMOTION_PAUSE))
    },
  },
)

/** The total of the debts to settle, and the monthly capacity that remains. The bank returns its own figures. */
export type Capacity = { debtBeingSettled: number; emiAvailable: number }

export const updateMaxOffer = defineOrder<Capacity, Capacity>(
  'UPDATE_MAX_OFFER',
  (capacity) => post(Endpoints.UPDATE_MAX_OFFER, capacity),
  { ...withData, types: { clear: 'MAX_OFFER_CLEAR' } },
)
export const submitLiabilities = defineSubmission<{ debts: Debt[] }>(
  'SUBMIT_BUYOUT_LIABILITIES',
  Endpoints.LOANS_SUBMIT_LIABILITIES,
)
export const applyForLoan = defineSubmission<LoanApplication>(
  'POST_CHECK_ELIGIBILITY',
  Endpoints.POST_CHECK_ELIGIBILITY,
)
export const issueLoan = defineOrder<void, Issuance>(
  'POST_LOAN_ISSUANCE',
  () => post(Endpoints.POST_LOAN_ISSUANCE, {}),
  {
    ...withData,
    // A success without data is still a success.
    response: (body?: LoansBody<Issuance>) => dataOf(body) ?? (body?.status === API_STATUS_SUCCESS ? {} : undefined),
    refreshes: [accLoanDep, loanActiveOffer, getNTBJourneyStatus],
  },
)
/** An empty code removes the promotion. With `undefined` the bank keeps the current one. */
export const saveForLater = defineOrder<string | undefined>(
  'SAVE_FOR_LATER',
  (promo) => post(Endpoints.POST_SAVE_FOR_LATER, { promo }),
  { client },
)

export const setResumeJourney = defineAction<boolean>('SET_RESUME_JOURNEY')
export const updateLiabilities = defineAction<HeldOffer>('UPDATE_LIABILITES')

const initial = {
  error: null as ApiFailure | null,
  loading: false,
  loanOffer: null as HeldOffer | null,
  resumeJourney: false,
}

function getOffer(state = initial, action: UnknownAction): typeof initial {
  for (const { request, success, failure } of [getCheckEligibility, getResumeOffer]) {
    if (request.match(action)) return { ...state, loading: true, error: null }
    if (success.match(action)) return { ...state, loading: false, loanOffer: action.payload }
    if (failure.match(action)) return { ...state, loading: false, error: action.payload }
  }
  if (setResumeJourney.match(action)) return { ...state, resumeJourney: action.payload }
  return updateLiabilities.match(action) ? { ...state, loanOffer: action.payload } : state
}

export const configureOfferReducer = combineReducers({
  getOffer,
  updateMaxOffer: updateMaxOffer.reducer,
  applyForLoan: applyForLoan.reducer,
  issueLoan: issueLoan.reducer,
  saveForLater: saveForLater.reducer,
  promoBasedOffer: getPromoBasedOffer.reducer,
  submitLiabilites: submitLiabilities.reducer,
})
