import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { fillPath, get, put } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'
import { readDate } from '@/core/utils/dates'
import { isRecord } from '@/core/utils/records'

export const RequestStatus = {
  PENDING: 'Pending',
  APPROVED: 'Approved',
  REJECTED: 'Rejected',
  EXPIRED: 'Expired',
  NEW: 'New',
  ACTIVE: 'Active',
} as const

export const ErrorCode = {
  EXPIRED: 'MRA-40014-CANNOT-UPDATE-EXPIRED-REQUESTS',
  EMPTY: 'MRA-40007-NOT-FOUND-CUSTOMER',
} as const

/** A request for the customer's consent. */
export type AuthorizationRequest = {
  transactionReferenceNumber?: string
  requestType?: string
  status?: string
  requestDateTime?: string
  dateOfExpiry?: string
  updatedAt?: string
  userName?: string
}

type Reference = { trxRefNumber: string }
export type DocumentAnswer = { documents?: { base64?: string; type?: string }[]; requestPayload?: string }

/** For a customer who never had a request, the bank responds with an error. */
async function getDigitalAuthorization() {
  try {
    const { data: body } = await makeNetworkCall<{ data?: AuthorizationRequest[] }>(
      get(Endpoints.GET_AUTHORIZATION_REQUESTS),
    )
    return answered(Array.isArray(body?.data) ? body.data : [])
  } catch (error) {
    if (isRecord(error) && error.errorCode === ErrorCode.EMPTY) return answered([])
    throw error
  }
}

export const authorizationRequests = defineRead<void, AuthorizationRequest[]>(
  'REQUEST_FETCH_AUTHORIZATION',
  getDigitalAuthorization,
  {
    types: bareTypes('REQUEST_FETCH_AUTHORIZATION'),
    handleInlineError: true,
  },
)
export const { request: requestFetchAuthorization, clear: clearRequestFetchAuthorization } = authorizationRequests

export const requestFetchDocument = defineRead<Reference, Pick<DocumentAnswer, 'documents'> & { metadata?: string }>(
  'REQUEST_FETCH_DOCUMENT',
  (reference) => get(fillPath(Endpoints.FETCH_AUTHORIZATION_DOCUMENT, reference)),
  {
    types: bareTypes('REQUEST_FETCH_DOCUMENT'),
    lasts: true,
    response: ({ data }: { data?: DocumentAnswer }) => ({ documents: data?.documents, metadata: data?.requestPayload }),
  },
)

const decision = { whole: true, codes: [ErrorCode.EXPIRED], refreshes: [authorizationRequests] }

export const requestApproveDocument = defineOrder<Reference>(
  'REQUEST_APPROVE_DOCUMENT',
  (reference) => put(fillPath(Endpoints.APPROVE_AUTHORIZATION_DOCUMENT, reference)),
  { ...decision, types: bareTypes('REQUEST_APPROVE_DOCUMENT') },
)

export const requestRejectDocument = defineOrder<Reference>(
  'REQUEST_REJECT_DOCUMENT',
  (reference) => put(fillPath(Endpoints.REJECT_AUTHORIZATION_DOCUMENT, reference)),
  { ...decision, types: bareTypes('REQUEST_REJECT_DOCUMENT') },
)

export const digitalAuthorizationReducer = combineReducers({
  authReqeusts: authorizationRequests.reducer,
  reviewDocument: requestFetchDocument.reducer,
  rejectDocument: requestRejectDocument.reducer,
  approveDocument: requestApproveDocument.reducer,
})

const newestFirst =
  (field: 'requestDateTime' | 'updatedAt') => (one: AuthorizationRequest, other: AuthorizationRequest) =>
    readDate(other[field]).valueOf() - readDate(one[field]).valueOf()

const isActive = ({ status }: AuthorizationRequest) => status === RequestStatus.NEW || status === RequestStatus.ACTIVE

/** The open requests and the closed ones, newest first. */
export const getActiveHistoryData = (list: readonly AuthorizationRequest[] | null | undefined = []) => ({
  activeRequestSorted: (list ?? []).filter(isActive).sort(newestFirst('requestDateTime')),
  historyRequestSorted: (list ?? []).filter((one) => !isActive(one)).sort(newestFirst('updatedAt')),
})
