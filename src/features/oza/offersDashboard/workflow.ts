import { all, call, fork, put, select, takeLatest } from 'redux-saga/effects'
import type { RootState } from '@/core/app/rootReducer'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import type { RequestFamily } from '@/core/state/requestState'
import { watchRequest } from '@/core/state/requestWorkflow'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { cashbackCampaignWorkflow } from '@/features/oza/cashback/workflow'
import { type CatalogueEntry, type CertificateStatus, getVtcOffersData, type Offer, OzaOffers } from './offers'
import { getOffersByOfferId, getOffersByType, offerOf } from './offersContent'
import {
  allOfferDetails,
  customerStories,
  dcOffers,
  insuranceOffers,
  insuranceStatus,
  offersForYou,
  storySubmission,
  vtcStatus,
  whatsNewOffers,
} from './state'

/** The home's sections stay away by themselves when something fails: nobody is interrupted. */
const quiet = { handleInlineError: true }

/** Watches a family whose answer comes from the content system, in the customer's language. */
const watchContent = <Payload>(
  family: RequestFamily<Payload, Offer[]>,
  load: (payload: Payload, language: string) => Promise<Offer[]>,
) =>
  takeLatest(family.request.type, function* worker({ payload }: { type: string; payload: Payload }): Generator {
    try {
      const language = (yield select((state: RootState) => state.app.setup.lang)) as string
      yield put(family.success((yield call(load, payload, language)) as Offer[]))
    } catch (error) {
      yield put(family.failure(getErrorDetails(error, quiet)))
    }
  })

async function offersOfType(type: string, language: string) {
  const hits = await getOffersByType(type, language)
  return hits.map(({ id, item }) => offerOf(id, item))
}

const isOfType =
  (type: string) =>
  ({ ozaOfferType }: Offer) =>
    ozaOfferType === type

/** The offers that the bank has chosen for the customer, each once and in the bank's order. */
async function chosenOffers(type: string, entries: CatalogueEntry[], language: string, asked = type) {
  const offers = (await offersOfType(asked, language)).filter(isOfType(type))
  const ids = new Set(entries.map(({ offerId }) => offerId))
  return [...ids].flatMap((wanted) => offers.filter(({ id }) => id === wanted))
}

export function* watchOzaAllOffersWorkflow() {
  yield watchRequest(allOfferDetails, () => get(Endpoints.OZA_OFFERS), quiet)
}

export function* watchDcOffersWorkflow() {
  yield watchContent(dcOffers, ({ offerType, dcOffersData = [] }, language) =>
    chosenOffers(OzaOffers.DC_OFFERS, dcOffersData, language, offerType),
  )
}

export function* watchWhatsNewOffersWorkflow() {
  yield watchContent(whatsNewOffers, async ({ whatsNewOffersData = [] }, language) => {
    const item = await getOffersByOfferId(whatsNewOffersData[0]?.offerId ?? '', language)
    return [offerOf(item.id, item)].filter(isOfType(OzaOffers.WHATS_NEW_OFFERS))
  })
}

export function* watchInsuranceOffersWorkflow() {
  yield all([
    watchContent(insuranceOffers, ({ offerType = OzaOffers.INSURANCE }, language) => offersOfType(offerType, language)),
    watchRequest(insuranceStatus, () => get(Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA), {
      ...quiet,
      needsData: true,
    }),
  ])
}

export function* watchVtcOffersWorkflow() {
  yield watchRequest(vtcStatus, () => get(Endpoints.OZA_OFFERS_VTC_CHECK), {
    ...quiet,
    response: ({ data }: { data: CertificateStatus }) => getVtcOffersData(data),
  })
}

export function* watchOffersForYouWorkflow() {
  yield watchContent(offersForYou, ({ offerType, offersForYouData = [] }, language) =>
    chosenOffers(OzaOffers.YOUR_OFFERS, offersForYouData, language, offerType),
  )
}

export function* watchSubmitCustomerStoryWorkflow() {
  // The screen has a message of its own for every failure.
  yield watchRequest(storySubmission, (story) => post(Endpoints.OZA_SUBMIT_CUSTOMER_STORIES, story), quiet)
}

export function* watchCustomerStoriesWorkflow() {
  yield watchContent(customerStories, async ({ offerType = OzaOffers.CUSTOMER_STORIES }, language) => {
    const stories = await offersOfType(offerType, language)
    // The newest one is the last that the editors have added.
    return stories.filter(isOfType(OzaOffers.CUSTOMER_STORIES)).reverse()
  })
}

export function* offersDashboardWorkflow() {
  yield all([
    fork(watchOzaAllOffersWorkflow),
    fork(watchDcOffersWorkflow),
    fork(watchWhatsNewOffersWorkflow),
    fork(watchInsuranceOffersWorkflow),
    fork(watchVtcOffersWorkflow),
    fork(watchOffersForYouWorkflow),
    fork(watchSubmitCustomerStoryWorkflow),
    fork(watchCustomerStoriesWorkflow),
    fork(cashbackCampaignWorkflow),
  ])
}
