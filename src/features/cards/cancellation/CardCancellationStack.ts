import {
  ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  ROUTE_CARD_CANCELLATION_FAIL,
  ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE,
  ROUTE_CARD_CANCELLATION_REASONS,
  ROUTE_CARD_CANCELLATION_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardCancellationRoutes } from './routes'
import { CancellationError, CancellationSuccess, InitialScreen, OutstandingBalance, Reasons } from './screens/card'

export default stack(cardCancellationRoutes, {
  [ROUTE_CARD_CANCELLATION_ENTRYPOINT]: withGraphQLClient(InitialScreen),
  [ROUTE_CARD_CANCELLATION_REASONS]: Reasons,
  [ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE]: OutstandingBalance,
  [ROUTE_CARD_CANCELLATION_FAIL]: CancellationError,
  [ROUTE_CARD_CANCELLATION_SUCCESS]: CancellationSuccess,
})
