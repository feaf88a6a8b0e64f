import type { PayloadActionCreator } from '@reduxjs/toolkit'
import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { leavesOpen } from '@/core/network/errors'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { JourniesErrorsCodes } from './casaConstants'

/** Codes that say by themselves that an order was refused; the bank's own faults leave that open. */
const codes = Object.values(JourniesErrorsCodes).filter((code) => !leavesOpen(code))
/** For orders whose answer the bank leaves in its own form. */
export const refusable = { codes }
/** For orders of which only a "success" says that they were carried out. */
export const settled = { ...refusable, needsStatus: true }

/** What the bank answers to any order of these journeys. */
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

/** Tells the bank whose key facts the customer is about to read. Nothing waits for the answer. */
export const { request: callKfsWithAccountCode } = defineRead<{ productCode: string; language: string }>(
  'KFS',
  ({ productCode, language }) => ({
    ...post(Endpoints.KFS_ENDPOINT, { productSelected: productCode }),
    headers: { 'X-LANGUAGE': language },
  }),
  { types: { request: 'CALL_KFS_WITH_ACCOUNT_CODE' }, handleInlineError: true },
)

/** Keeps what a step has saved for the later ones. Each pass through a journey writes it whole before it is read. */
export const lastOf =
  <Value>({ type }: Pick<PayloadActionCreator, 'type'>, initial: Value, reset?: { type: string }) =>
  (state = initial, action: UnknownAction): Value => {
    if (action.type === type) return action.payload as Value
    return action.type === reset?.type ? initial : state
  }
