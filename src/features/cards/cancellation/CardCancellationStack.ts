import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardCancellationRoutes } from './routes'
import CancellationError from './screens/CancellationError'
import CancellationSuccess from './screens/CancellationSuccess'
import CardCancellationInitialScreen from './screens/CardCancellationInitialScreen'
import CardCancellationReasons from './screens/CardCancellationReasons'
import OutstandingBalance from './screens/OutstandingBalance'

export default stack(cardCancellationRoutes, {
  [names.ROUTE_CARD_CANCELLATION_ENTRYPOINT]: withGraphQLClient(CardCancellationInitialScreen),
  [names.ROUTE_CARD_CANCELLATION_REASONS]: CardCancellationReasons,
  [names.ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE]: OutstandingBalance,
  [names.ROUTE_CARD_CANCELLATION_FAIL]: CancellationError,
  [names.ROUTE_CARD_CANCELLATION_SUCCESS]: CancellationSuccess,
})
