import { combineReducers, type UnknownAction } from 'redux'
import { defineAction, requestFamily } from '@/core/state/requestState'
import { cashbackReducer } from '@/features/oza/cashback/state'
import type { CatalogueEntry, CertificateCard, Offer } from './offers'

/** The families of the offers home: a request goes by the family's name alone. */
const offersFamily = <Payload, Response>(name: string) =>
  requestFamily<Payload, Response>(name, { request: name, failure: `${name}_ERROR`, clear: `CLEAR_${name}` })

export const allOfferDetails = offersFamily<void, CatalogueEntry[]>('FETCH_ALL_OFFER_DETAILS')
export const {
  request: fetchAllOfferDetails,
  success: fetchAllOfferDetailsSuccess,
  failure: fetchAllOfferDetailsError,
  clear: clearFetchAllOfferDetails,
} = allOfferDetails

export const dcOffers = offersFamily<{ offerType?: string; dcOffersData?: CatalogueEntry[] }, Offer[]>(
  'FETCH_DC_OFFERS',
)
export const {
  request: fetchDcOffers,
  success: fetchDcOffersSuccess,
  failure: fetchDcOffersError,
  clear: clearFetchDcOffers,
} = dcOffers

export const offersForYou = offersFamily<{ offerType?: string; offersForYouData?: CatalogueEntry[] }, Offer[]>(
  'FETCH_OFFERS_FOR_YOU',
)
export const {
  request: fetchOffersForYou,
  success: fetchOffersForYouSuccess,
  failure: fetchOffersForYouError,
  clear: clearFetchOffersForYou,
} = offersForYou

export const whatsNewOffers = offersFamily<{ offerType?: string; whatsNewOffersData?: CatalogueEntry[] }, Offer[]>(
  'FETCH_WHATS_NEW_OFFERS',
)
export const {
  request: fetchWhatsNewOffers,
  success: fetchWhatsNewOffersSuccess,
  failure: fetchWhatsNewOffersError,
  clear: clearFetchWhatsNewOffers,
} = whatsNewOffers

export const insuranceOffers = offersFamily<{ offerType?: string; insuranceOffersData?: object }, Offer[]>(
  'FETCH_INSURANCE_OFFERS',
)
export const {
  request: fetchInsuranceOffers,
  success: fetchInsuranceOffersSuccess,
  failure: fetchInsuranceOffersError,
  clear: clearFetchInsuranceOffers,
} = insuranceOffers

export const insuranceStatus = offersFamily<void, { isValid?: boolean }>('INQUIRE_INSURANCE_STATUS')
export const {
  request: inquireInsuranceStatus,
  success: inquireInsuranceStatusSuccess,
  failure: inquireInsuranceStatusError,
  clear: clearInquireInsuranceStatus,
} = insuranceStatus

export const vtcStatus = offersFamily<void, CertificateCard[]>('INQUIRE_VTC_STATUS')
export const {
  request: inquireVtcStatus,
  success: inquireVtcStatusSuccess,
  failure: inquireVtcStatusError,
  clear: clearInquireVtcStatus,
} = vtcStatus

export const customerStories = offersFamily<{ offerType?: string; customerStoriesData?: object }, Offer[]>(
  'FETCH_CUSTOMER_STORIES',
)
export const {
  request: fetchCustomerStories,
  success: fetchCustomerStoriesSuccess,
  failure: fetchCustomerStoriesError,
  clear: clearFetchCustomerStories,
} = customerStories

export const storySubmission = offersFamily<{ url: string }, unknown>('SUBMIT_CUSTOMER_STORY')
export const {
  request: submitCustomerStory,
  success: submitCustomerStorySuccess,
  failure: submitCustomerStoryError,
  clear: clearSubmitCustomerStory,
} = storySubmission

/** Whether the customer's account is open, as far as the bank has told. */
export const AccountStatusForOffers = {
  NOT_SET: 'NOT_SET',
  ACTIVATED: 'ACTIVATED',
  NOT_YET_ACTIVATED: 'NOT_YET_ACTIVATED',
} as const
export type AccountStatusForOffers = keyof typeof AccountStatusForOffers

export const setAccountStatusForOffers = defineAction<AccountStatusForOffers>('SET_ACCOUNT_STATUS_FOR_OFFERS')
export const resetAccountStatusForOffers = defineAction('RESET_ACCOUNT_STATUS_FOR_OFFERS')

type Init = { accountStatus: AccountStatusForOffers }
const initialInit: Init = { accountStatus: AccountStatusForOffers.NOT_SET }

function initReducer(state = initialInit, action: UnknownAction): Init {
  if (setAccountStatusForOffers.match(action)) return { accountStatus: action.payload }
  return resetAccountStatusForOffers.match(action) ? initialInit : state
}

export const setDashboardImageHeaderHeight = defineAction<number>('SET_DASHBOARD_IMAGE_HEADER_HEIGHT')
export const resetDashboardImageHeaderHeight = defineAction('RESET_DASHBOARD_IMAGE_HEADER_HEIGHT')
export const setCashbackImageHeaderHeight = defineAction<number>('SET_CASHBACK_IMAGE_HEADER_HEIGHT')
export const resetCashbackImageHeaderHeight = defineAction('RESET_CASHBACK_IMAGE_HEADER_HEIGHT')
export const setUniqueLoginEvent = defineAction('SET_UNIQUE_LOGIN_EVENT')

type View = {
  /** How high the pictures behind the tops of the home and of the cashback page are. */
  dashboardImageBgHeight: number
  cashbackBgHeight: number
  /** The first visit to the home since signing in has been reported. */
  uniqueLoginEvent: boolean
}
const initialView: View = { dashboardImageBgHeight: 0, cashbackBgHeight: 0, uniqueLoginEvent: false }

function viewReducer(state = initialView, action: UnknownAction): View {
  if (setDashboardImageHeaderHeight.match(action)) return { ...state, dashboardImageBgHeight: action.payload }
  if (resetDashboardImageHeaderHeight.match(action)) return { ...state, dashboardImageBgHeight: 0 }
  if (setCashbackImageHeaderHeight.match(action)) return { ...state, cashbackBgHeight: action.payload }
  if (resetCashbackImageHeaderHeight.match(action)) return { ...state, cashbackBgHeight: 0 }
  return setUniqueLoginEvent.match(action) ? { ...state, uniqueLoginEvent: true } : state
}

/** What the home of the digital brand knows. */
export const offersDashboardReducer = combineReducers({
  ozaOffers: combineReducers({
    allOfferDetails: allOfferDetails.reducer,
    dcOffers: dcOffers.reducer,
    offersForYou: offersForYou.reducer,
    whatsNewOffers: whatsNewOffers.reducer,
    insuranceOffers: combineReducers({ offers: insuranceOffers.reducer, status: insuranceStatus.reducer }),
    vtcOffers: combineReducers({ status: vtcStatus.reducer }),
    submitCustomerStory: storySubmission.reducer,
    customerStories: customerStories.reducer,
    init: initReducer,
  }),
  dashboard: viewReducer,
  earlyBirdCashback: cashbackReducer,
})
