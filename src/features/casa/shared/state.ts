import type { PayloadActionCreator } from '@reduxjs/toolkit'
import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { leavesOpen } from '@/core/network/errors'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { JourniesErrorsCodes } from './casaConstants'

/** Codes that definitely mean a refusal. After one of the bank's own errors, the order may have been carried out. */
const codes = Object.values(JourniesErrorsCodes).filter((code) => !leavesOpen(code))
/** For orders whose response has a form of its own. */
export const refusable = { codes }
/** For orders that succeed only with `status: "success"`. */
export const settled = { ...refusable, needsStatus: true }

/** The response to every order of these journeys. */
export type Receipt = { transactionRefNo?: string }

export type CustomerDetails = {
  address?: { addressType?: string; address1?: string; address2?: string; address3?: string }[]
  mobile?: string
  email?: string
}

export const customerDetails = defineRead<void, CustomerDetails>(
  'FETCH_CUSTOMER_DETAILS',
  () => get(Endpoints.FETCH_CUSTOMER_DETAILS_ENDPOINT),
  {
    needsData: true,
    response: ({ status, data }: { status?: string; data?: CustomerDetails }) =>
      status === 'success' ? data : undefined,
  },
)
export const casaCommonReducer = combineReducers({ fetchCustomerDetails: customerDetails.reducer })

/** Reports that the customer is about to read the key facts of a product. Sent in the background. */
export const { request: callKfsWithAccountCode } = defineRead<{ productCode: string; language: string }>(
  'KFS',
  ({ productCode, language }) => ({
    ...post(Endpoints.KFS_ENDPOINT, { productSelected: productCode }),
    headers: { 'X-LANGUAGE': language },
  }),
  { types: { request: 'CALL_KFS_WITH_ACCOUNT_CODE' }, handleInlineError: true },
)

/** A reducer that stores what a step has saved for later steps. Every journey overwrites it before reading it. */
export const lastOf =
  <Value>({ type }: Pick<PayloadActionCreator, 'type'>, initial: Value, reset?: { type: string }) =>
  (state = initial, action: UnknownAction): Value => {
    if (action.type === type) return action.payload as Value
    return action.type === reset?.type ? initial : state
  }
