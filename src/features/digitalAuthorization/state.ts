import { combineReducers } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { readDate } from '@/core/utils/dates'

export const RequestStatus = {
  PENDING: 'Pending',
  APPROVED: 'Approved',
  REJECTED: 'Rejected',
  EXPIRED: 'Expired',
  NEW: 'New',
  ACTIVE: 'Active',
} as const

/** Something that waits, or waited, for the customer's consent. */
export type AuthorizationRequest = {
  transactionReferenceNumber?: string
  requestType?: string
  status?: string
  requestDateTime?: string
  dateOfExpiry?: string
  updatedAt?: string
  userName?: string
}

export const authorizationRequests = defineRead<void, AuthorizationRequest[]>(
  'REQUEST_FETCH_AUTHORIZATION',
  () => get(Endpoints.GET_AUTHORIZATION_REQUESTS),
  {
    types: {
      request: 'REQUEST_FETCH_AUTHORIZATION',
      failure: 'REQUEST_FETCH_AUTHORIZATION_ERROR',
      clear: 'CLEAR_REQUEST_FETCH_AUTHORIZATION',
    },
    response: ({ data = [] }: { data?: AuthorizationRequest[] }) => data,
    handleInlineError: true,
  },
)
export const {
  request: requestFetchAuthorization,
  success: requestFetchAuthorizationSuccess,
  failure: requestFetchAuthorizationFailuer,
  clear: clearRequestFetchAuthorization,
} = authorizationRequests

export const digitalAuthorizationReducer = combineReducers({ authReqeusts: authorizationRequests.reducer })

const newestFirst =
  (field: 'requestDateTime' | 'updatedAt') => (one: AuthorizationRequest, other: AuthorizationRequest) =>
    readDate(other[field]).valueOf() - readDate(one[field]).valueOf()

const isActive = ({ status }: AuthorizationRequest) => status === RequestStatus.NEW || status === RequestStatus.ACTIVE

/** The requests that the customer can still decide on, and those that are over; the newest first. */
export const getActiveHistoryData = (list: readonly AuthorizationRequest[] | null | undefined = []) => ({
  activeRequestSorted: (list ?? []).filter(isActive).sort(newestFirst('requestDateTime')),
  historyRequestSorted: (list ?? []).filter((one) => !isActive(one)).sort(newestFirst('updatedAt')),
})
