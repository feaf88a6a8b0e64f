import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { postponementRoutes } from './routes'
import PostponementApply from './screens/PostponementApply'
import PostponementDecline from './screens/PostponementDecline'
import PostponementFunds from './screens/PostponementFunds'
import PostponementSuccess from './screens/PostponementSuccess'
import PostponementTNC from './screens/PostponementTNC'
import PostponementVerification from './screens/PostponementVerification'

export default stack(postponementRoutes, {
  [names.ROUTE_LOANS_POSTPONEMENT_VERIFICATION]: PostponementVerification,
  [names.ROUTE_LOANS_POSTPONEMENT_APPLY]: PostponementApply,
  [names.ROUTE_LOANS_POSTPONEMENT_TNC]: PostponementTNC,
  [names.ROUTE_LOANS_POSTPONEMENT_FUNDS]: PostponementFunds,
  [names.ROUTE_LOANS_POSTPONEMENT_DECLINE]: PostponementDecline,
  [names.ROUTE_LOANS_POSTPONEMENT_SUCCESS]: PostponementSuccess,
})
