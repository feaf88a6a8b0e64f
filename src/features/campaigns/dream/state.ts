/*
 * Defines the campaign's requests and gathers their reducers into one state slice. Two reads fetch
 * eligibility and entries, and two orders submit an enrolment or a refusal. The screens run these
 * through `useRead` and `useOrder`, and also write to or clear the eligibility read directly.
 */
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type DreamCampaignType, type DreamType, NOT_INTERESTED } from './constants'

export type Earned = { type: DreamCampaignType; count?: number; entries?: number }
export type Week = { drawDate: string; entries?: number }
/**
 * All fields are optional, so screens must cope with an answer that lacks any of them.
 */
export type Entries = {
  totalGrandEntries?: number
  grandDrawDate?: string
  entriesEndDate?: string
  currentWeekEntries?: number
  nextWeeklyDrawDate?: string
  weekEntriesEndDate?: string
  earned?: Earned[]
  pastWeeks?: Week[]
  /** The IBAN of the account whose balance counts. */
  iban?: string
}

/**
 * Unwraps the `data` field. A body without one becomes an empty object, so callers can take
 * `dream` out of it without a check.
 */
export const fetchDreamCampaignEligibility = defineRead<void, { dream?: string }>(
  'FETCH_DREAM_CAMPAIGN_ELIGIBILITY',
  () => get(Endpoints.DREAM_CAMPAIGN_ELIGIBILITY),
  { handleInlineError: true, response: ({ data = {} }: { data?: { dream?: string } }) => data },
)

/**
 * A refusal goes to the same endpoint as an enrolment, with a special value in place of a dream.
 */
export const dreamCampaignUpdateNotInterested = defineOrder(
  'DREAM_CAMPAIGN_UPDATE_NOT_INTERESTED_STATUS',
  () => post(Endpoints.DREAM_CAMPAIGN_SUBMIT, { dream: NOT_INTERESTED }),
  { handleInlineError: true },
)

export const dreamCampaignSubmitEnrolment = defineOrder<{ dream: DreamType }, { grandDrawDate?: string }>(
  'DREAM_CAMPAIGN_SUBMIT_ENROLMENT',
  (body) => post(Endpoints.DREAM_CAMPAIGN_SUBMIT, body),
)

export const fetchDreamCampaignEntries = defineRead<void, Entries>(
  'FETCH_DREAM_CAMPAIGN_ENTRIES',
  () => get(Endpoints.DREAM_CAMPAIGN_FETCH_ENTRIES),
  { needsData: true },
)

export const dreamCampaignReducer = combineReducers({
  eligibility: combineReducers({
    fetch: fetchDreamCampaignEligibility.reducer,
    update: dreamCampaignUpdateNotInterested.reducer,
  }),
  submitEnrolment: dreamCampaignSubmitEnrolment.reducer,
  viewEntries: fetchDreamCampaignEntries.reducer,
})
