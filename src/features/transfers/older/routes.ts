import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'
import type { TransferResultParams } from '../flow/types'
import type { ReadyTransfer, TransferInfo, WithAmount } from './state'

/** The older steps of a transfer, opened only by links and by the older journey for adding a beneficiary. */
export const transfersRoutesMap = journey('signedIn', () => import('./TransfersStack'), {
  [names.ROUTE_TRANSFERS_CHOOSE_ACCOUNT]: screen<{ type?: string; beneficiaryDetails?: Beneficiary }>({
    entry: ['type'],
    needs: ActionKeys.MONEYTRANSFERS_VIEW,
  }),
  [names.ROUTE_TRANSFERS_SELECT_AMOUNT]: screen<{ transferInfo: TransferInfo }>(),
  [names.ROUTE_TRANSFERS_TRANSFER_NOW_LATER]: screen<{ transferInfo: WithAmount }>(),
  [names.ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION]: screen<{ transferInfo: WithAmount }>(),
  [names.ROUTE_TRANSFERS_TRANSFER_REVIEW]: screen<{ transferInfo: ReadyTransfer }>(),
  [names.ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION]: screen<TransferResultParams & { isLater?: boolean }>(),
})
