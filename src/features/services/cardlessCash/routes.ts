import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const cardlessCashRoutes = journey('signedIn', () => import('./CardlessCashStack'), {
  [names.ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN]: screen<{ productDetails: { accountNumber: string } }>({
    hub: true,
  }),
  [names.ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN]: screen<{ accountNumber?: string }>({
    entry: true,
    needs: ActionKeys.SERVICES_CARDLESSCASH_VIEW,
  }),
  [names.ROUTE_CARDLESS_CASH_SELECT_ACCOUNT_SCREEN]: screen(),
  [names.ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN]: screen<{ accountNumber: string }>(),
})
