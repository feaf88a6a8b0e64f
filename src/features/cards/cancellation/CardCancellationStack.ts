import {
  ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  ROUTE_CARD_CANCELLATION_FAIL,
  ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE,
  ROUTE_CARD_CANCELLATION_REASONS,
  ROUTE_CARD_CANCELLATION_SUCCESS,
  ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT,
  ROUTE_PAYPROTECT_CANCELLATION_FAIL,
  ROUTE_PAYPROTECT_CANCELLATION_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardCancellationRoutes } from './routes'
import { CancellationEntry, CancellationError, CancellationSuccess, OutstandingBalance, Reasons } from './screens/card'
import { PayProtectEntry, PayProtectError, PayProtectSuccess } from './screens/payProtect'

export default stack(cardCancellationRoutes, {
  [ROUTE_CARD_CANCELLATION_ENTRYPOINT]: withGraphQLClient(CancellationEntry),
  [ROUTE_CARD_CANCELLATION_REASONS]: Reasons,
  [ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE]: OutstandingBalance,
  [ROUTE_CARD_CANCELLATION_FAIL]: CancellationError,
  [ROUTE_CARD_CANCELLATION_SUCCESS]: CancellationSuccess,
  [ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT]: PayProtectEntry,
  [ROUTE_PAYPROTECT_CANCELLATION_FAIL]: PayProtectError,
  [ROUTE_PAYPROTECT_CANCELLATION_SUCCESS]: PayProtectSuccess,
})
