import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { closureRoutes } from './routes'
import ClosureInternalChecks from './screens/ClosureInternalChecks'
import ClosureLanding from './screens/ClosureLanding'
import ClosurePostChecks from './screens/ClosurePostChecks'
import ClosureReason from './screens/ClosureReason'
import ClosureReview from './screens/ClosureReview'
import ClosureSuccess from './screens/ClosureSuccess'
import PreCheckError from './screens/PreCheckError'
import ReasonOfClosure from './screens/ReasonOfClosure'
import SecondaryClosureReason from './screens/SecondaryClosureReason'
import WispSaverClosureReview from './screens/WispSaverClosureReview'
import WispSaverClosureSuccess from './screens/WispSaverClosureSuccess'

export default stack(closureRoutes, {
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_LANDING]: ClosureLanding,
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_INTERNAL_CHECKES]: ClosureInternalChecks,
  [names.ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN]: PreCheckError,
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS]: ClosurePostChecks,
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_REASON]: ClosureReason,
  [names.ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON]: SecondaryClosureReason,
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW]: ClosureReview,
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS]: ClosureSuccess,
  [names.ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT]: ReasonOfClosure,
  [names.ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW]: WispSaverClosureReview,
  [names.ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS]: WispSaverClosureSuccess,
})
