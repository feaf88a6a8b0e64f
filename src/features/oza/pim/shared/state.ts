import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'

export type TransferAccount = {
  accountNumber: string
  accountType: string
  availableBalance: number
  currency: string
  status: string
}
type TransferInfo = {
  financialTxnNumber?: string
  source?: { accounts?: TransferAccount[]; suggestedAccount?: TransferAccount }
}

/** The accounts to pay from, and the bank's reference for the next transfer. */
export const pimFetchTransferInfo = defineRead<void, TransferInfo>(
  'PIM_FETCH_TRANSFER_INFO',
  () => get(fillPath(Endpoints.ACCOUNT_LISTING, { type: 'transfer-options' })),
  { types: bareTypes('PIM_FETCH_TRANSFER_INFO', 'PIM_FETCH_TRANSFER_INFO_CLEAR'), showsMoney: true },
)
