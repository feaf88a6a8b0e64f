import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { inOwnLanguage } from '@/core/network/inOwnLanguage'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead, listIn } from '@/core/state/defineRequest'
import { bareTypes, defineAction } from '@/core/state/requestState'
import { readState } from '@/core/state/store'
import { requiredDocumentReducers } from '@/features/identity/activation/state'
import { cashbackReducer } from '@/features/oza/cashback/state'
import { notInterestedReducer } from '@/features/oza/pim/onboarding/offer/state'
import {
  type CatalogueEntry,
  type CertificateCard,
  type CertificateStatus,
  getVtcOffersData,
  type Offer,
  OzaOffers,
} from './offers'
import { getOffersByOfferId, getOffersByType, offerOf } from './offersContent'

/**
 * The request's action type is the bare name. Errors aren't shown, because a section of the home page is hidden if its
 * request fails.
 */
const optionsOf = (name: string) => ({
  types: bareTypes(name),
  handleInlineError: true,
})

/** Defines a read from the content system, in the customer's language. */
const defineOffers = <Payload>(name: string, load: (payload: Payload) => Promise<Offer[]>) =>
  defineRead<Payload, Offer[]>(name, (payload) => load(payload).then(answered), optionsOf(name))

const language = (): string => readState().app?.setup.lang ?? ''

async function offersOfType(type: string) {
  const hits = await getOffersByType(type, language())
  return hits.map(({ id, item }) => offerOf(id, item))
}

const isOfType =
  (type: string) =>
  ({ ozaOfferType }: Offer) =>
    ozaOfferType === type

/** The offers that the bank has chosen for the customer, without duplicates and in the bank's order. */
async function chosenOffers(type: string, entries: CatalogueEntry[], fetchedType = type) {
  const offers = (await offersOfType(fetchedType)).filter(isOfType(type))
  const ids = new Set(entries.map(({ offerId }) => offerId))
  return [...ids].flatMap((wanted) => offers.filter(({ id }) => id === wanted))
}

export const allOfferDetails = defineRead<void, CatalogueEntry[]>(
  'FETCH_ALL_OFFER_DETAILS',
  () => get(Endpoints.OZA_OFFERS),
  { ...optionsOf('FETCH_ALL_OFFER_DETAILS'), response: listIn },
)
export const { request: fetchAllOfferDetails } = allOfferDetails

export const dcOffers = defineOffers<{ offerType?: string; dcOffersData?: CatalogueEntry[] }>(
  'FETCH_DC_OFFERS',
  ({ offerType, dcOffersData = [] }) => chosenOffers(OzaOffers.DC_OFFERS, dcOffersData, offerType),
)
export const { request: fetchDcOffers, clear: clearFetchDcOffers } = dcOffers

export const offersForYou = defineOffers<{ offerType?: string; offersForYouData?: CatalogueEntry[] }>(
  'FETCH_OFFERS_FOR_YOU',
  ({ offerType, offersForYouData = [] }) => chosenOffers(OzaOffers.YOUR_OFFERS, offersForYouData, offerType),
)
export const { request: fetchOffersForYou, clear: clearFetchOffersForYou } = offersForYou

export const whatsNewOffers = defineOffers<{ offerType?: string; whatsNewOffersData?: CatalogueEntry[] }>(
  'FETCH_WHATS_NEW_OFFERS',
  async ({ whatsNewOffersData = [] }) => {
    const item = await getOffersByOfferId(whatsNewOffersData[0]?.offerId ?? '', language())
    return [offerOf(item.id, item)].filter(isOfType(OzaOffers.WHATS_NEW_OFFERS))
  },
)
export const { request: fetchWhatsNewOffers, clear: clearFetchWhatsNewOffers } = whatsNewOffers

export const insuranceOffers = defineOffers<{ offerType?: string; insuranceOffersData?: object }>(
  'FETCH_INSURANCE_OFFERS',
  ({ offerType = OzaOffers.INSURANCE }) => offersOfType(offerType),
)
export const { request: fetchInsuranceOffers, clear: clearFetchInsuranceOffers } = insuranceOffers

export const insuranceStatus = defineRead<void, { isValid?: boolean }>(
  'INQUIRE_INSURANCE_STATUS',
  () => get(Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA),
  { ...optionsOf('INQUIRE_INSURANCE_STATUS'), needsData: true },
)
export const { request: inquireInsuranceStatus, clear: clearInquireInsuranceStatus } = insuranceStatus

export const vtcStatus = defineRead<void, CertificateCard[]>(
  'INQUIRE_VTC_STATUS',
  () => inOwnLanguage(get(Endpoints.OZA_OFFERS_VTC_CHECK)),
  { ...optionsOf('INQUIRE_VTC_STATUS'), response: ({ data }: { data: CertificateStatus }) => getVtcOffersData(data) },
)
export const { request: inquireVtcStatus, clear: clearInquireVtcStatus } = vtcStatus

export const customerStories = defineOffers<{ offerType?: string; customerStoriesData?: object }>(
  'FETCH_CUSTOMER_STORIES',
  async ({ offerType = OzaOffers.CUSTOMER_STORIES }) => {
    const stories = await offersOfType(offerType)
    // The content system appends new stories, so the last one is the newest.
    return stories.filter(isOfType(OzaOffers.CUSTOMER_STORIES)).reverse()
  },
)
export const { request: fetchCustomerStories } = customerStories

export const storySubmission = defineOrder<{ url: string }, unknown>(
  'SUBMIT_CUSTOMER_STORY',
  (story) => post(Endpoints.OZA_SUBMIT_CUSTOMER_STORIES, story),
  optionsOf('SUBMIT_CUSTOMER_STORY'),
)
export const { clear: clearSubmitCustomerStory } = storySubmission

/** Whether the customer's account is open. `NOT_SET` until the bank has responded. */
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
  /** The heights of the pictures at the top of the home page and of the cashback page. */
  dashboardImageBgHeight: number
  cashbackBgHeight: number
  /** The first visit to the home page in this session has been reported. */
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

/** The state of the digital brand's home page. */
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
  notInterested: notInterestedReducer,
  earlyBirdCashback: cashbackReducer,
  ...requiredDocumentReducers,
})
