import {
  ROUTE_CARD_ACTIVATION_STEPS,
  ROUTE_PIMCHILD_AVATARS,
  ROUTE_PIMCHILD_DASHBOARD,
  ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT,
  ROUTE_PIMCHILD_REQUESTMONEY_DESC,
  ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS,
  ROUTE_PIM_CHILD_ERROR,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildDashboardRoutes } from './routes'
import PimChildErrorScreen from './PimChildErrorScreen'
import PimChildAvatarsScreen from './avatars/PimChildAvatarsScreen'
import PimChildCardActivationStepsScreen from './cardActivation/PimChildCardActivationStepsScreen'
import PimChildDashboardScreen from './home/PimChildDashboardScreen'
import {
  PimChildRequestMoneyAmountScreen,
  PimChildRequestMoneyDescriptionScreen,
  PimChildRequestMoneySuccessScreen,
} from './requestMoney/screens'

export default stack(pimChildDashboardRoutes, {
  [ROUTE_PIMCHILD_DASHBOARD]: PimChildDashboardScreen,
  [ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT]: PimChildRequestMoneyAmountScreen,
  [ROUTE_PIMCHILD_REQUESTMONEY_DESC]: PimChildRequestMoneyDescriptionScreen,
  [ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS]: PimChildRequestMoneySuccessScreen,
  [ROUTE_PIMCHILD_AVATARS]: PimChildAvatarsScreen,
  [ROUTE_CARD_ACTIVATION_STEPS]: PimChildCardActivationStepsScreen,
  [ROUTE_PIM_CHILD_ERROR]: PimChildErrorScreen,
})
