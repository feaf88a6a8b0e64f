import { type Source, unlessActive } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { isRecord } from '@/core/utils/records'
import { accLoanDep } from '@/features/products/holdings/state'
import { accountDetails } from '@/features/products/state'

const type = 'cardless-cash'

export type CashAccount = Source & { accountNumber: string }
type Sources = { source?: { accounts?: CashAccount[]; suggestedAccount?: CashAccount } }

export type CashRequest = {
  /** "ACTIVE" while the code can be used. */
  status?: string
  amount?: number
  currency?: string
  transactionDate?: string
  remitNo?: string
}

/** Cash can only be withdrawn from active accounts in dirhams, but the bank also returns others. */
export function usableAccounts({ source }: Sources = {}) {
  const accounts = (source?.accounts ?? []).filter((one) => one.currency === 'AED' && !unlessActive(one))
  const suggested = accounts.find(({ accountNumber }) => accountNumber === source?.suggestedAccount?.accountNumber)
  return { accounts, suggestedAccount: suggested ?? accounts[0] }
}

export const cashAccounts = defineRead<void, ReturnType<typeof usableAccounts>>(
  'CC_SOURCE_ACCOUNTS',
  () => get(fillPath(Endpoints.MONEY_TRANSFER_SOURCE_ENDPOINT, { type })),
  { response: ({ data }: { data?: Sources }) => usableAccounts(data) },
)

/** The maximum that can be withdrawn now. If it is missing, only the bank checks the amount. */
export const cashlessCardLimitRequest = defineRead<void, { availableLimit?: number }>(
  'CC_LIMIT',
  () => get(Endpoints.CARDLESS_CASH_LIMIT(type)),
  { needsData: false },
)

/** The bank returns the requests either as a list or in a field of a record. */
export const requestsIn = (data: unknown): CashRequest[] =>
  Array.isArray(data) ? data : isRecord(data) ? (Object.values(data).find(Array.isArray) ?? []) : []

export const fetchCCPendingReqsRequest = defineRead<{ accountNumber: string; noOfDays?: number }, CashRequest[]>(
  'FETCH_CC_PENDING_REQS',
  ({ accountNumber, noOfDays }) => get(Endpoints.CARDLESS_CASH_ALL_REQUESTS(accountNumber, noOfDays)),
  { response: ({ data }: { data?: unknown }) => requestsIn(data) },
)

const refreshes = [fetchCCPendingReqsRequest, cashAccounts, cashlessCardLimitRequest, accLoanDep, accountDetails]

/** The refusal of an amount above what can still be withdrawn. */
export const ABOVE_MAXIMUM = 'TN-5015'

export const cashlessCardCreateRequest = defineOrder<
  { accountNo: string; amount: number },
  { referenceNumber?: string }
>('CC_CREATE', (order) => post(Endpoints.CARDLESS_CASH_CREATE_REQUEST, order), { codes: [ABOVE_MAXIMUM], refreshes })

export const cashlessCardBlockRequest = defineOrder<{ accountNumber: string; referenceNumber: string }>(
  'CC_BLOCK',
  (request) => post(Endpoints.CARDLESS_CASH_BLOCK_REQUEST, request),
  { refreshes },
)

export const cardlessCashReducer = combineReducers({
  pendingRequest: combineReducers({
    create: cashlessCardCreateRequest.reducer,
    all: fetchCCPendingReqsRequest.reducer,
    block: cashlessCardBlockRequest.reducer,
  }),
})
