import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import type { Tracked } from '../tracking/lists'

/** A quick remit, a standing instruction or one of its transfers. Lists contain fewer fields than the details. */
export type QuickRemitTransfer = Tracked &
  Partial<{
    transactionId: string
    fundTransferId: string
    fundTransferType: string
    createdOn: string
    dateOfExecution: string
    initiatedTime: string
    transactionStatus: string
    orderStatus: string
    benName: string
    benAccountNo: string
    benBankName: string
    destAmount: number
    destCurrency: string
    senderBankAccount: string
    paymentId: string
    transactionAmount: number
    transactionCurrency: string
    charges: number
    chargeCurrency: string
    fxRate: number
    promocode: string
    promocodeDesc: string
  }>

export type StandingInstruction = { SITransactions?: QuickRemitTransfer[]; SITransactionsTracker?: QuickRemitTransfer }

type Period = { startDate: string; endDate: string }

export const requestQRTransactions = defineRead<Period, QuickRemitTransfer[]>('QR_TRANSACTIONS', (period) =>
  post(Endpoints.QR_TRANSACTIONS_ENDPOINT, period),
)

/** Quick remits that haven't arrived yet. The dashboard lists them among all others. */
const requestQRPendingTransactions = defineRead<Period, QuickRemitTransfer[]>('QR_PENDING_TRANSACTIONS', (period) =>
  post(Endpoints.QR_PENDING_TRANSACTIONS_ENDPOINT, period),
)

export const requestQRTransfer = defineRead<
  Pick<QuickRemitTransfer, 'transactionId' | 'fundTransferId'>,
  QuickRemitTransfer
>('QR_TRANSFER', (transfer) => post(Endpoints.QUICKREMIT_ORDER_TRANSACTION_BY_ID, transfer), { needsData: false })

export const requestSI = defineRead<string | undefined, StandingInstruction>(
  'QR_SI',
  (fundTransferId) => post(Endpoints.QR_DASHBOARD_SI_TRANSACTIONS, { fundTransferId }),
  { types: { request: 'REQUEST_SI', clear: 'RESET_SI' } },
)

export const qrDashboardReducer = combineReducers({
  QRTransactions: requestQRTransactions.reducer,
  PendingTransactions: requestQRPendingTransactions.reducer,
  QRTransfers: requestQRTransfer.reducer,
  SITransactions: requestSI.reducer,
})
