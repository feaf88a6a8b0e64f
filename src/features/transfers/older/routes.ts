import {
  ROUTE_TRANSFERS_CHOOSE_ACCOUNT,
  ROUTE_TRANSFERS_SELECT_AMOUNT,
  ROUTE_TRANSFERS_TRANSFER_NOW_LATER,
  ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION,
  ROUTE_TRANSFERS_TRANSFER_REVIEW,
  ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Beneficiary } from '@/features/beneficiaries/vocabulary'
import type { TransferResultParams } from '../flow/types'
import type { ReadyTransfer, TransferInfo, WithAmount } from './state'

/** The older steps of a transfer. Only links and the older way of adding a beneficiary lead here. */
export const transfersRoutesMap = journey('signedIn', () => import('./TransfersStack'), {
  [ROUTE_TRANSFERS_CHOOSE_ACCOUNT]: screen<{ type?: string; beneficiaryDetails?: Beneficiary }>({ entry: ['type'] }),
  [ROUTE_TRANSFERS_SELECT_AMOUNT]: screen<{ transferInfo: TransferInfo }>(),
  [ROUTE_TRANSFERS_TRANSFER_NOW_LATER]: screen<{ transferInfo: WithAmount }>(),
  [ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION]: screen<{ transferInfo: WithAmount }>(),
  [ROUTE_TRANSFERS_TRANSFER_REVIEW]: screen<{ transferInfo: ReadyTransfer }>(),
  [ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION]: screen<TransferResultParams & { isLater?: boolean }>(),
})
