import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardCancellationRoutes } from './routes'
import CardCancellationEntrypoint from './screens/CardCancellationEntrypoint'
import CardCancellationFail from './screens/CardCancellationFail'
import CardCancellationReasons from './screens/CardCancellationReasons'
import CardCancellationSuccess from './screens/CardCancellationSuccess'
import OutstandingBalance from './screens/OutstandingBalance'

export default stack(cardCancellationRoutes, {
  [names.ROUTE_CARD_CANCELLATION_ENTRYPOINT]: withGraphQLClient(CardCancellationEntrypoint),
  [names.ROUTE_CARD_CANCELLATION_REASONS]: CardCancellationReasons,
  [names.ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE]: OutstandingBalance,
  [names.ROUTE_CARD_CANCELLATION_FAIL]: CardCancellationFail,
  [names.ROUTE_CARD_CANCELLATION_SUCCESS]: CardCancellationSuccess,
})
