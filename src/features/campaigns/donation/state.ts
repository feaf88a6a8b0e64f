import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { transferReads } from '@/features/products/shared/transferReads'

export const fetchRamadanDonationStatus = defineRead<void, { contribution?: number | string }>(
  'FETCH_RAMADAN_DONATION_STATUS',
  () => get(Endpoints.FETCH_RAMADAN_DONATION_STATUS_ENDPOINT),
  { needsData: true },
)

export const submitRamadanDonation = defineOrder<{ amount: number; fromAccount: string }, { reference?: string }>(
  'SUBMIT_RAMADAN_DONATION',
  (body) => post(Endpoints.SUBMIT_RAMADAN_DONATION_DETAILS_ENDPOINT, body),
  { refreshes: transferReads },
)

export const ramadanDonationReducer = combineReducers({
  status: fetchRamadanDonationStatus.reducer,
  submit: submitRamadanDonation.reducer,
})
