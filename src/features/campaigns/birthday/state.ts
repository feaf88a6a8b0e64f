import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction, requestedAs } from '@/core/state/requestState'

export const BirthdayProgramEligibilityCategory = { ELITE: 'ELITE', NORMAL: 'NORMAL' } as const

/** The bank's refusal codes. */
const codes = [
  'E_BDAY_NOT_ELIGIBLE',
  'E_BDAY_COUPON_ISSUED',
  'E_BDAY_JOURNEY_COMPLETED',
  'E_BDAY_NO_AVAILABLE_COUPON',
  'E_BDAY_NO_RECORD_EXIST',
] as const
export type BirthdayProgramErrorCodes = (typeof codes)[number]

export type Eligibility = { customerCategory?: string; cmsId?: string; drawDate?: string }
export type Coupon = { couponCode?: string; couponExpiryDate?: string }

export const birthdayEligibility = defineRead<void, Eligibility>(
  'BIRTHDAY_PROGRAM_ELIGIBILITY_REQUEST',
  () => get(Endpoints.OZA_BIRTHDAY_ELIGIBILITY),
  { ...requestedAs('BIRTHDAY_PROGRAM_ELIGIBILITY_REQUEST'), handleInlineError: true, needsData: true },
)
export const birthdayEligibilityActionDontShowInSession = defineAction(
  'BIRTHDAY_PROGRAM_ELIGIBILITY_DONT_SHOW_IN_SESSION',
)

export const birthdayIssueCoupon = defineOrder<void, Coupon>(
  'BIRTHDAY_PROGRAM_ISSUE_COUPON_REQUEST',
  () => post(Endpoints.OZA_BIRTHDAY_ISSUE_COUPON),
  { ...requestedAs('BIRTHDAY_PROGRAM_ISSUE_COUPON_REQUEST'), codes },
)

export const birthdaySubmitDraw = defineOrder<{ selectedOffer: string }>(
  'BIRTHDAY_PROGRAM_SUBMIT_DRAW_REQUEST',
  (body) => post(Endpoints.OZA_BIRTH_DAY_SUBMIT_DRAW, body),
  { ...requestedAs('BIRTHDAY_PROGRAM_SUBMIT_DRAW_REQUEST'), whole: true, needsBody: true, codes },
)

type EligibilityState = {
  loading: boolean
  error?: ApiFailure
  response: { response?: Eligibility; dontShowInSession: boolean }
}
const initial: EligibilityState = { loading: false, response: { dontShowInSession: false } }

export function birthdayEligibilityReducer(state = initial, action: UnknownAction): EligibilityState {
  if (birthdayEligibility.request.match(action)) return { ...initial, loading: true }
  if (birthdayEligibility.success.match(action))
    return { ...initial, response: { response: action.payload, dontShowInSession: false } }
  if (birthdayEligibility.failure.match(action)) return { ...initial, error: action.payload }
  if (birthdayEligibility.clear.match(action)) return initial
  if (birthdayEligibilityActionDontShowInSession.match(action))
    return { ...initial, response: { ...state.response, dontShowInSession: true } }
  return state
}

export const birthdayReducer = combineReducers({
  eligibility: birthdayEligibilityReducer,
  issueCoupon: birthdayIssueCoupon.reducer,
  submitDraw: birthdaySubmitDraw.reducer,
})
