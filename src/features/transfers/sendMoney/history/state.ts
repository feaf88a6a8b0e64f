import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { defineOrder, defineRead, listIn } from '@/core/state/defineRequest'
import { followsBeneficiaries } from '@/features/beneficiaries/state'
import { followsTransfers, transferReads } from '@/features/products/shared/transferReads'
import { getValidObject } from '../../shared/transferRequest'
import type { OrderType } from '../../shared/vocabulary'
import type { PaymentSchedule } from '../types'
import type { Details, RecentDetails, Transaction } from './types'

/** The bank's name for each list. */
export const MONEY_TRANSFER_ENDPOINTS = {
  PROCESSED_TRANSACTIONS: 'processed',
  PAYLATER_TRANSACTIONS: 'pay-later',
  SI_TRANSATIONS: 'standing',
} as const
export type MONEY_TRANSFER_ENDPOINTS = (typeof MONEY_TRANSFER_ENDPOINTS)[keyof typeof MONEY_TRANSFER_ENDPOINTS]

export const transactionListRequest = followsTransfers(
  defineRead<{ transactionType: MONEY_TRANSFER_ENDPOINTS; fromDate: string; toDate: string }, Transaction[]>(
    'TRANSACTIONS_LIST',
    ({ transactionType, fromDate, toDate }) =>
      get(
        `${Endpoints.TRANSACTION_DETAILS_LIST}/${transactionType}?fromDate=${encodeURIComponent(fromDate)}&toDate=${encodeURIComponent(toDate)}&pageNo=0`,
      ),
    { response: listIn },
  ),
)

export const recentTxnList = followsBeneficiaries(
  followsTransfers(
    defineRead<void, Transaction[]>('RECENT_TXN_LIST', () => get(Endpoints.GET_RECENT_TRANSACTIONS), {
      response: listIn,
    }),
  ),
)

export const recentTxnDetails = defineRead<string, RecentDetails>(
  'RECENT_TXN_DETAILS',
  (refNo) => get(fillPath(Endpoints.GET_RECENT_TXN_INFO, { refNo })),
  { needsData: true },
)

/** The transfers made by a standing instruction. */
export const siTransactionListRequest = defineRead<{ refNum: string; orderType: string }, Transaction[]>(
  'SI_TRANSACTIONS',
  (instruction) => get(fillPath(Endpoints.SI_TRANSACTION_LIST, instruction)),
  { response: listIn },
)

export type Opened = { transactionReferenceNo: string; orderType: string; isProcessed: boolean }

export const transactionDetailsRequest = defineRead<Opened, Details>(
  'TRANSACTIONS_DETAILS',
  ({ transactionReferenceNo: transRefNo, orderType: odrType, isProcessed }) =>
    get(
      fillPath(isProcessed ? Endpoints.TRANSACTION_DETAILS : Endpoints.PL_SI_TRANSACTION_DETAILS, {
        transRefNo,
        odrType,
      }),
    ),
  { needsData: true },
)

export const downloadTransactionRequest = defineRead<string, { fileBase64: string }>(
  'TRANSACTIONS_DOWNLOAD',
  (transRefNo) => get(fillPath(Endpoints.DOWNLOAD_TRANSACTION_DETAILS, { transRefNo })),
  { needsData: true },
)

export const cancelTransactionRequest = defineOrder<{ transaction: Transaction; type: OrderType }>(
  'TRANSACTIONS_CANCEL',
  ({ transaction: { transactionReferenceNo: orderId, orderType }, type }) =>
    post(
      fillPath(Endpoints.TRANSACTION__CANCEL_BY_ORDER_ID, { orderId }),
      getValidObject({ reason: 'reason', serviceType: orderType === 'QR' ? orderType : '', orderType: type }),
    ),
  { needsBody: false, refreshes: transferReads },
)

export const modifyTransactionRequest = defineOrder<{ orderId: string; schedule: PaymentSchedule }>(
  'TRANSACTIONS_MODIFY',
  ({ orderId, schedule: { type, transferDate, startDate = transferDate, endDate, frequency } }) =>
    post(fillPath(Endpoints.TRANSACTION_MODIFY_BY_ORDER_ID, { orderId }), {
      orderType: type,
      startDate,
      endDate,
      frequency,
    }),
  { needsBody: false, refreshes: transferReads },
)
