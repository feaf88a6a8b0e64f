import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead, listIn } from '@/core/state/defineRequest'
import type { TrackerEvent } from '../tracking/lists'

export type GpiTransaction = {
  /** The name of the final beneficiary. */
  ultBeneficiary2?: string
  transactionRefNo?: string
  debitAccount?: string
  debitAccountCcy?: string
  debitAmount?: string
  date?: string
  /** The transfer's reference at all banks involved. */
  uetr: string
}

type PaymentEvent = TrackerEvent & { foreignExchangeDetails?: { exchangeRate?: number } }

export type TrackedSwiftTransfer = {
  transactionStatus?: string
  initiationTime?: string
  lastUpdateTime?: string
  completionTime?: string
  totalProcessingTime?: string
  paymentEventDetails?: PaymentEvent[]
}

export const requestGPITransactions = defineRead<{ startDate: string; endDate: string }, GpiTransaction[]>(
  'GPI_TRANSACTIONS',
  ({ startDate, endDate }) => get(Endpoints.GPI_TRANSACTIONS_ENDPOINT(startDate, endDate)),
  { response: listIn },
)

export const requestSwiftTransfer = defineRead<Pick<GpiTransaction, 'uetr'>, TrackedSwiftTransfer>(
  'SWIFT_TRANSFER',
  ({ uetr }) => post(Endpoints.SWIFT_TRANSFER_ENDPOINT, { uetr }),
  { whole: true, types: { clear: 'CLEAR_SWIFT_EVENTS' } },
)

export const swiftTrackerReducer = combineReducers({
  gpiTransactions: requestGPITransactions.reducer,
  swiftTransfers: requestSwiftTransfer.reducer,
})
