import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { AccountSelection, TransferResultParams } from './types'

export type LandingParams = {
  enableBack?: boolean
  handleLeft?: () => void
  isRedirectedFromBene?: boolean
  /** Preselected on the account step of a service that can pay it. */
  beneficiary?: AccountSelection['bene']
  emptying?: AccountSelection['emptying']
  /** The account whose page the customer came from. */
  productDetails?: { accountNumber?: string }
}

/**
 * The transfers tab. Other journeys open the list of services as a screen of their own, so that Back returns to them.
 */
export const transferRoutes = journey('signedIn', () => import('./MoneyTransferStack'), {
  [BottomNavs.Transfers]: screen<{ queryParams?: { type?: string } | null }>({
    entry: true,
    needs: ActionKeys.MONEYTRANSFERS_VIEW,
    tab: BottomNavs.Transfers,
  }),
  [names.NAVIGATOR_MONEY_TRANSFER]: names.ROUTE_TRANSFERS_LANDING,
  [names.ROUTE_TRANSFERS_LANDING]: screen<LandingParams>({
    entry: true,
    needs: ActionKeys.MONEYTRANSFERS_VIEW,
    hub: true,
  }),
  [names.ROUTE_MT_ACCOUNT]: screen(),
  [names.ROUTE_MT_TRANSACTION_AMOUNT]: screen<{ fxDeleted?: boolean }>(),
  [names.ROUTE_MT_PROMOS]: screen(),
  [names.ROUTE_MT_REVIEW]: screen(),
  [names.ROUTE_MT_RESULT]: screen<TransferResultParams>(),
})
