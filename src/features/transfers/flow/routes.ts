import {
  NAVIGATOR_MONEY_TRANSFER,
  ROUTE_MT_ACCOUNT,
  ROUTE_MT_PROMOS,
  ROUTE_MT_RESULT,
  ROUTE_MT_REVIEW,
  ROUTE_MT_TRANSACTION_AMOUNT,
  ROUTE_TRANSFERS_LANDING,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { AccountSelection, TransferResultParams } from './types'

export type LandingParams = {
  enableBack?: boolean
  handleLeft?: () => void
  isRedirectedFromBene?: boolean
  /** Is chosen already on the account step of a service that can pay it. */
  beneficiary?: AccountSelection['bene']
  emptying?: AccountSelection['emptying']
}

/** The transfers tab. Other journeys open its list of services over themselves, so that Back leads to them. */
export const transferRoutes = journey('signedIn', () => import('./MoneyTransferNavigator'), {
  [BottomNavs.Transfers]: screen({ entry: true, tab: BottomNavs.Transfers }),
  [NAVIGATOR_MONEY_TRANSFER]: ROUTE_TRANSFERS_LANDING,
  [ROUTE_TRANSFERS_LANDING]: screen<LandingParams>({ entry: true, hub: true }),
  [ROUTE_MT_ACCOUNT]: screen(),
  [ROUTE_MT_TRANSACTION_AMOUNT]: screen<{ fxDeleted?: boolean }>(),
  [ROUTE_MT_PROMOS]: screen(),
  [ROUTE_MT_REVIEW]: screen(),
  [ROUTE_MT_RESULT]: screen<TransferResultParams>(),
})
