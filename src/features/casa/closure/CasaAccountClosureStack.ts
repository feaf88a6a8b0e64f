import {
  ROUTE_CASA_ACCOUNT_CLOSURE_INTERNAL_CHECKES,
  ROUTE_CASA_ACCOUNT_CLOSURE_LANDING,
  ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS,
  ROUTE_CASA_ACCOUNT_CLOSURE_REASON,
  ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW,
  ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS,
  ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON,
  ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN,
  ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT,
  ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW,
  ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { ClosureInternalChecks, ClosureLanding, PreCheckError } from './checkScreens'
import { ClosurePostChecks, ClosureReview, ClosureSuccess } from './closingScreens'
import { ClosureReason, SecondaryClosureReason } from './reasonScreens'
import { closureRoutes } from './routes'
import { ReasonOfClosure, WispSaverClosureReview, WispSaverClosureSuccess } from './wispClosureScreens'

export default stack(closureRoutes, {
  [ROUTE_CASA_ACCOUNT_CLOSURE_LANDING]: ClosureLanding,
  [ROUTE_CASA_ACCOUNT_CLOSURE_INTERNAL_CHECKES]: ClosureInternalChecks,
  [ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN]: PreCheckError,
  [ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS]: ClosurePostChecks,
  [ROUTE_CASA_ACCOUNT_CLOSURE_REASON]: ClosureReason,
  [ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON]: SecondaryClosureReason,
  [ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW]: ClosureReview,
  [ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS]: ClosureSuccess,
  [ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT]: ReasonOfClosure,
  [ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW]: WispSaverClosureReview,
  [ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS]: WispSaverClosureSuccess,
})
