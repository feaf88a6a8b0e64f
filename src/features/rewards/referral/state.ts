import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

export const ReferralStatusCodes = {
  REFERRED: 'REFERRED',
  ACCOUNT_OPENED: 'ACCOUNT_OPENED',
  ACCOUNT_OPENED_AND_FUNDED: 'ACCOUNT_OPENED_AND_FUNDED',
  EXPIRED: 'EXPIRED',
} as const

export const ReferralErrorCodes = {
  E_REFERRAL_USER_ALREADY_HAVE_ACCOUNT: 'E_REFERRAL_USER_ALREADY_HAVE_ACCOUNT',
  E_REFERRAL_USER_ALREADY_REFERRED: 'E_REFERRAL_USER_ALREADY_REFERRED',
  E_REFERRAL_USER_REFERRAL_REACHED_LIMIT: 'E_REFERRAL_USER_REFERRAL_REACHED_LIMIT',
  E_REFERRAL_USER_DATA_NOT_FOUND: 'E_REFERRAL_USER_DATA_NOT_FOUND',
  E_REFERRAL_INVALID_REGISTERED_MOBILE_NO: 'E_REFERRAL_INVALID_REGISTERED_MOBILE_NO',
} as const
export type ReferralErrorCodes = (typeof ReferralErrorCodes)[keyof typeof ReferralErrorCodes]

export type Referral = { referralName?: string; referralMobileNo?: string; referralStatus?: string }
export type ReferralSummary = { totalReferralAmount?: number; referralResponseDto?: Referral[] }

/** `mobileNo` includes the country's prefix. */
type NewReferral = { name: string; mobileNo: string; email: string }

export const viewAllReferral = defineRead<void, { data?: ReferralSummary }>(
  'REFERRAL_LIST_VIEW_ALL',
  () => get(Endpoints.GET_REFERRAL_LIST),
  {
    whole: true,
    needsData: false,
    types: {
      success: 'REFERRAL_LIST_VIEW_ALL_REQUEST_SUCCESS',
      failure: 'REFERRAL_LIST_VIEW_ALL_REQUEST_FAILURE',
      clear: 'REFERRAL_LIST_VIEW_ALL_REQUEST_CLEAR',
    },
  },
)

export const addNewRefer = defineOrder<NewReferral, Referral>(
  'REFER_NEW_REFERRALS',
  (friend) => post(Endpoints.ADD_NEW_REFERRAL, friend),
  {
    types: {
      success: 'GET_REFER_NEW_REFERRALS_REQUEST_SUCCESS',
      failure: 'GET_REFER_NEW_REFERRALS_REQUEST_ERROR',
      clear: 'REFER_NEW_REFERRALS_REQUEST_CLEAR',
    },
    codes: Object.values(ReferralErrorCodes),
  },
)

export const referralReducer = combineReducers({
  addNewRefer: addNewRefer.reducer,
  viewAllReferral: viewAllReferral.reducer,
})
