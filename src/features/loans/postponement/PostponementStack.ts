import {
  ROUTE_LOANS_POSTPONEMENT_APPLY,
  ROUTE_LOANS_POSTPONEMENT_DECLINE,
  ROUTE_LOANS_POSTPONEMENT_FUNDS,
  ROUTE_LOANS_POSTPONEMENT_SUCCESS,
  ROUTE_LOANS_POSTPONEMENT_TNC,
  ROUTE_LOANS_POSTPONEMENT_VERIFICATION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { postponementRoutes } from './routes'
import { InsufficientFundsScreen, PostponementDecline, PostponementSuccess } from './screens/resultScreens'
import { PostponementApply, PostponementTNC, PostponementVerification } from './screens/stepScreens'

export default stack(postponementRoutes, {
  [ROUTE_LOANS_POSTPONEMENT_VERIFICATION]: PostponementVerification,
  [ROUTE_LOANS_POSTPONEMENT_APPLY]: PostponementApply,
  [ROUTE_LOANS_POSTPONEMENT_TNC]: PostponementTNC,
  [ROUTE_LOANS_POSTPONEMENT_FUNDS]: InsufficientFundsScreen,
  [ROUTE_LOANS_POSTPONEMENT_DECLINE]: PostponementDecline,
  [ROUTE_LOANS_POSTPONEMENT_SUCCESS]: PostponementSuccess,
})
