import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import PimChildAvatarsScreen from './avatars/screens/PimChildAvatarsScreen'
import PimChildCardActivationStepsScreen from './cardActivation/screens/PimChildCardActivationStepsScreen'
import PimChildDashboardScreen from './home/screens/PimChildDashboardScreen'
import PimChildRequestMoneyAmountScreen from './requestMoney/screens/PimChildRequestMoneyAmountScreen'
import PimChildRequestMoneyDescriptionScreen from './requestMoney/screens/PimChildRequestMoneyDescriptionScreen'
import PimChildRequestMoneySuccessScreen from './requestMoney/screens/PimChildRequestMoneySuccessScreen'
import { pimChildDashboardRoutes } from './routes'
import PimChildErrorScreen from './screens/PimChildErrorScreen'

export default stack(pimChildDashboardRoutes, {
  [names.ROUTE_PIMCHILD_DASHBOARD]: PimChildDashboardScreen,
  [names.ROUTE_PIMCHILD_REQUESTMONEY_AMOUNT]: PimChildRequestMoneyAmountScreen,
  [names.ROUTE_PIMCHILD_REQUESTMONEY_DESC]: PimChildRequestMoneyDescriptionScreen,
  [names.ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS]: PimChildRequestMoneySuccessScreen,
  [names.ROUTE_PIMCHILD_AVATARS]: PimChildAvatarsScreen,
  [names.ROUTE_CARD_ACTIVATION_STEPS]: PimChildCardActivationStepsScreen,
  [names.ROUTE_PIM_CHILD_ERROR]: PimChildErrorScreen,
})
