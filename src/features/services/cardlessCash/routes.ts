import {
  ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
  ROUTE_CARDLESS_CASH_SELECT_ACCOUNT_SCREEN,
  ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN,
  ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const cardlessCashRoutes = journey('signedIn', () => import('./CardlessCashStack'), {
  [ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN]: screen<{ productDetails: { accountNumber: string } }>({ hub: true }),
  [ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN]: screen<{ accountNumber?: string }>({ entry: true }),
  [ROUTE_CARDLESS_CASH_SELECT_ACCOUNT_SCREEN]: screen(),
  [ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN]: screen<{ accountNumber: string }>(),
})
